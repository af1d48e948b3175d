using System.Reflection;

namespace Engine;

/// <summary>A behaviour tree as all units share it, checked and ready to run.</summary>
public sealed class TreeAsset
{
    /// <summary>Exists in every tree, and is bound in every task that has a field of this name.</summary>
    public const string Owner = "OwnerEntity";

    internal static readonly Dictionary<string, Type> TaskTypes = [];

    private readonly TaskPlan[] tasks;
    private readonly VariablePlan[] variables;

    internal TreeAsset(string name, TreeNode root, int memorySize, TaskPlan[] tasks, VariablePlan[] variables)
    {
        (Name, Root, MemorySize) = (name, root, memorySize);
        (this.tasks, this.variables) = (tasks, variables);
    }

    public string Name { get; }

    internal TreeNode Root { get; }

    internal int MemorySize { get; }

    /// <summary>Lets trees name the tasks of a program's own.</summary>
    public static void Know(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TreeTask)) && !type.IsAbstract)) TaskTypes[type.Name] = type;
    }

    /// <summary>Reads a tree; one with faults is none, and each of them is reported.</summary>
    public static TreeAsset? Load(string file, string text)
    {
        var (tree, faults) = Read(file, text);
        foreach (var fault in faults) Log.Error(fault.ToString());
        return tree;
    }

    public static (TreeAsset? Tree, IReadOnlyList<TemplateFault> Faults) Read(string file, string text) => new TreeReader(file).Read(text);

    /// <summary>Tasks and variables for one unit, and the values with which it begins.</summary>
    internal (TreeTask[] Tasks, Dictionary<string, SharedVariable> Variables, List<(SharedVariable Variable, object? Value)> Authored) NewTasks()
    {
        var authored = new List<(SharedVariable, object?)>();
        var byName = new Dictionary<string, SharedVariable>();
        foreach (var plan in variables)
        {
            var variable = byName[plan.Name] = (SharedVariable)Activator.CreateInstance(plan.Type)!;
            if (plan.Name != Owner) authored.Add((variable, plan.Value ?? variable.Boxed));
        }
        return (Array.ConvertAll(tasks, plan => plan.Make(byName, authored)), byName, authored);
    }
}
