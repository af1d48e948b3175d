using System.Reflection;

namespace Engine;

/// <summary>A behaviour tree that was read and checked. All units that use it share this object.</summary>
public sealed class TreeAsset
{
    /// <summary>Name of the variable that holds the unit. Trees need not declare it: it is bound to every task field of this name.</summary>
    public const string Owner = "OwnerEntity";

    internal static readonly Dictionary<string, Type> TaskTypes = [];

    private readonly TaskPlan[] tasks;
    private readonly VariablePlan[] variables;

    internal TreeAsset(string name, TreeNode root, int memorySize, TaskPlan[] tasks, VariablePlan[] variables)
    {
        Name = name;
        Root = root;
        MemorySize = memorySize;
        this.tasks = tasks;
        this.variables = variables;
    }

    public string Name { get; }

    internal TreeNode Root { get; }

    internal int MemorySize { get; }

    /// <summary>Registers all tasks of an assembly, so that trees can use them by name.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TreeTask)) && !type.IsAbstract)) TaskTypes[type.Name] = type;
    }

    /// <summary>Reads a tree. If it has faults, logs them and returns null.</summary>
    public static TreeAsset? Load(string file, string text)
    {
        var (tree, faults) = Read(file, text);
        foreach (var fault in faults) Log.Error(fault.ToString());
        return tree;
    }

    public static (TreeAsset? Tree, IReadOnlyList<TemplateFault> Faults) Read(string file, string text) => new TreeReader(file).Read(text);

    /// <summary>Makes the tasks and variables for one unit, and returns the initial values with them.</summary>
    internal (TreeTask[] Tasks, Dictionary<string, SharedVariable> Variables, List<(SharedVariable Variable, object? Value)> InitialValues) NewTasks()
    {
        var initialValues = new List<(SharedVariable, object?)>();
        var byName = new Dictionary<string, SharedVariable>();
        foreach (var plan in variables)
        {
            var variable = byName[plan.Name] = (SharedVariable)Activator.CreateInstance(plan.Type)!;
            if (plan.Name != Owner) initialValues.Add((variable, plan.Value ?? variable.Boxed));
        }
        return (Array.ConvertAll(tasks, plan => plan.Make(byName, initialValues)), byName, initialValues);
    }
}
