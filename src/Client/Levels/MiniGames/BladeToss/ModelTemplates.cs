namespace Client;

/// <summary>The inactive models in the scene, found by their names. The game plays with copies of them.</summary>
public sealed class ModelTemplates(Transform shelf)
{
    public SceneObject Take(string name, Transform parent) => Templates.Copy(shelf.Find(name)!.Object, parent);
}
