using System.Diagnostics;

namespace Benchmarks;

/// <summary>This program once more, for what has to be measured in one that has just been started.</summary>
internal static class OwnProgram
{
    /// <summary>Returns the two figures that it tells.</summary>
    /// <param name="word">What it shall do.</param>
    /// <param name="settings">Of its environment; null takes one away.</param>
    public static double[] Run(string word, Dictionary<string, string?> settings)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") start.ArgumentList.Add(typeof(OwnProgram).Assembly.Location);
        start.ArgumentList.Add(word);
        foreach (var (name, value) in settings) start.Environment[name] = value;
        using var program = Process.Start(start)!;
        var told = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        // Content that had to be packed first is told of in words.
        double[] figures = [.. told.Split('\n').Where(line => double.TryParse(line, out _)).Select(double.Parse)];
        return figures.Length == 2 ? figures : throw new InvalidOperationException($"{word} did not come to its end: {told}");
    }
}
