using System.Collections;

namespace Core;

internal static class Walks
{
    /// <summary>Back to the start, which the walks of the base library allow only as interfaces.</summary>
    public static void Restart<T>(this ref T walk) where T : struct, IEnumerator => walk.Reset();
}
