namespace Content;

/// <summary>Paints that many things share.</summary>
public static class ThingPaints
{
    public static readonly Paint Gold = Paint.Metal("#FFC64B"), PaleGold = Paint.Metal("#FFE9A0");
}
