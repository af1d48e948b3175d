using System.Collections;

namespace Core;

internal static class Walks
{
    /// <summary>Resets an enumerator without boxing it. Those of the base library have Reset only through their interface.</summary>
    public static void Restart<T>(this ref T walk) where T : struct, IEnumerator => walk.Reset();
}
