namespace Engine;

/// <summary>Downloads files from the web.</summary>
internal static class Web
{
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    public static async Task<byte[]> Get(Uri address, long limit, TimeSpan timeout)
    {
        using var end = new CancellationTokenSource(timeout);
        using var answer = await Client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, end.Token);
        answer.EnsureSuccessStatusCode();
        await using var stream = await answer.Content.ReadAsStreamAsync(end.Token);
        var bytes = new MemoryStream();
        var piece = new byte[16 << 10];
        for (int count; (count = await stream.ReadAsync(piece, end.Token)) > 0;)
        {
            if (bytes.Length + count > limit) throw new InvalidDataException($"{address} sends more than {limit} bytes.");
            bytes.Write(piece, 0, count);
        }
        return bytes.ToArray();
    }
}
