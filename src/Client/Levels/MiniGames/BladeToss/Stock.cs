namespace Client;

/// <summary>The sleeping models of the scene, by their names. The game is played with copies.</summary>
public sealed class Stock(Transform shelf)
{
    public SceneObject Take(string name, Transform parent) => Templates.Copy(shelf.Find(name)!.Object, parent);
}
