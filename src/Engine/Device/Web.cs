namespace Engine;

/// <summary>Downloads files from the web.</summary>
internal static class Web
{
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <param name="address">Address of the file.</param>
    /// <param name="limit">Maximum size in bytes.</param>
    /// <param name="timeout">Time in which the whole file has to arrive.</param>
    public static async Task<byte[]> Get(Uri address, long limit, TimeSpan timeout)
    {
        using var cancellation = new CancellationTokenSource(timeout);
        using var response = await Client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, cancellation.Token);
        response.EnsureSuccessStatusCode();
        await using var stream = await response.Content.ReadAsStreamAsync(cancellation.Token);
        var bytes = new MemoryStream();
        var buffer = new byte[16 << 10];
        for (int count; (count = await stream.ReadAsync(buffer, cancellation.Token)) > 0;)
        {
            if (bytes.Length + count > limit) throw new InvalidDataException($"{address} sends more than {limit} bytes.");
            bytes.Write(buffer, 0, count);
        }
        return bytes.ToArray();
    }
}
