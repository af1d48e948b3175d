using Engine;
using Raylib_cs;
using Mesh = Engine.Mesh;

namespace Desktop;

/// <summary>A mesh on the graphics card. Count and FirstTexel belong to the figures that the next draw call shows.</summary>
internal sealed class MeshCard(Mesh mesh, uint array, uint corners, uint indices)
{
    public readonly Mesh Mesh = mesh;
    public readonly uint Array = array, Corners = corners, Indices = indices;
    public int Count, FirstTexel;
}

/// <summary>The meshes on the graphics card. They are loaded when they are first drawn, and freed when the game no longer uses them.</summary>
internal sealed unsafe class MeshCards : IDisposable
{
    // CardId of a mesh is its index in this list plus 1, or 0 if it is not loaded.
    private readonly List<MeshCard?> cards = [];
    private readonly Stack<int> free = [];

    public MeshCard this[Mesh mesh] => mesh.CardId == 0 ? Load(mesh) : cards[(int)mesh.CardId - 1]!;

    public void DropReleased()
    {
        for (var i = 0; i < cards.Count; i++)
        {
            if (cards[i] is not { Mesh.IsReleased: true } card) continue;
            Drop(card);
            cards[i] = null;
            free.Push(i);
        }
    }

    public void Dispose()
    {
        foreach (var card in cards)
        {
            if (card is not null) Drop(card);
        }
    }

    private static void Drop(MeshCard card)
    {
        Rlgl.UnloadVertexArray(card.Array);
        Rlgl.UnloadVertexBuffer(card.Corners);
        Rlgl.UnloadVertexBuffer(card.Indices);
        card.Mesh.CardId = 0;
    }

    private MeshCard Load(Mesh mesh)
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        uint corners, indices;
        fixed (MeshCorner* from = mesh.Corners) corners = Rlgl.LoadVertexBuffer(from, mesh.Corners.Length * sizeof(MeshCorner), false);
        fixed (ushort* from = mesh.Indices) indices = Rlgl.LoadVertexBufferElement(from, mesh.Indices.Length * sizeof(ushort), false);
        VertexLayout.Set(sizeof(MeshCorner), 3, 3, 0, 2);
        Rlgl.DisableVertexArray();

        if (!free.TryPop(out var place))
        {
            place = cards.Count;
            cards.Add(null);
        }
        mesh.CardId = (uint)place + 1;
        var card = new MeshCard(mesh, array, corners, indices);
        cards[place] = card;
        return card;
    }
}
