namespace Engine;

/// <summary>Calls the components of objects that touched, entered a trigger or lost a joint.</summary>
internal static class Callbacks
{
    /// <summary>Calls the components of the collider's object, and those of the body that it moves with.</summary>
    public static void Notify<T>(Collider own, T news, Action<Component, T> callback)
    {
        Notify(own.Object, news, callback);
        if (own.Solid is { } solid && solid.Object != own.Object) Notify(solid.Object, news, callback);
    }

    public static void Notify<T>(SceneObject sceneObject, T news, Action<Component, T> callback)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++)
        {
            var component = sceneObject.Components[i];
            try
            {
                callback(component, news);
            }
            catch (Exception exception)
            {
                Log.Fault(exception, component.ToString());
            }
        }
    }
}
