using System.Diagnostics;

namespace Benchmarks;

/// <summary>Starts this program once more, for measurements that need a process that has just been started.</summary>
internal static class ChildProcess
{
    /// <summary>Returns the two numbers that the process prints.</summary>
    /// <param name="word">Argument that tells the process what to measure.</param>
    /// <param name="settings">Environment variables of the process; null removes a variable.</param>
    public static double[] Run(string word, Dictionary<string, string?> settings)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet") start.ArgumentList.Add(typeof(ChildProcess).Assembly.Location);
        start.ArgumentList.Add(word);
        foreach (var (name, value) in settings) start.Environment[name] = value;
        using var program = Process.Start(start)!;
        var output = program.StandardOutput.ReadToEnd();
        program.WaitForExit();
        // Other lines are text: the process reports content that it had to pack first.
        double[] figures = [.. output.Split('\n').Where(line => double.TryParse(line, out _)).Select(double.Parse)];
        return figures.Length == 2 ? figures : throw new InvalidOperationException($"{word} did not come to its end: {output}");
    }
}
