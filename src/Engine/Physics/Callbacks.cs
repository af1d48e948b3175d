namespace Engine;

/// <summary>Calls the components of objects that touched, entered a trigger or lost a joint.</summary>
internal static class Callbacks
{
    /// <summary>Calls the components of the collider's object, and those of the body that it moves with.</summary>
    public static void Notify<T>(Collider collider, T eventData, Action<Component, T> callback)
    {
        Notify(collider.Object, eventData, callback);
        if (collider.Solid is { } solid && solid.Object != collider.Object) Notify(solid.Object, eventData, callback);
    }

    public static void Notify<T>(SceneObject sceneObject, T eventData, Action<Component, T> callback)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++)
        {
            var component = sceneObject.Components[i];
            try
            {
                callback(component, eventData);
            }
            catch (Exception exception)
            {
                Log.Fault(exception, component.ToString());
            }
        }
    }
}
