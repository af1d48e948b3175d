using System.Reflection;
using System.Text.Json;

namespace Engine;

/// <summary>Makes a tree from its JSON file, or reports what is wrong in it and in which line.</summary>
internal sealed class TreeReader(string file)
{
    private static readonly Dictionary<string, Type> Kinds = new()
    {
        ["int"] = typeof(int),
        ["float"] = typeof(float),
        ["bool"] = typeof(bool),
        ["vector"] = typeof(Vector3),
        ["text"] = typeof(string),
        ["object"] = typeof(object),
        // Only the game knows the type of its units: it is taken from the first task that uses the variable.
        ["entity"] = typeof(SharedVariable),
    };

    private readonly List<TemplateFault> faults = [];
    private readonly List<TaskPlan> tasks = [];
    private readonly Dictionary<string, VariablePlan> variables = [];
    private int memorySize;

    public (TreeAsset? Tree, IReadOnlyList<TemplateFault> Faults) Read(string text)
    {
        try
        {
            var json = TreeJson.Parse(text);
            Allow(json, "name", "variables", "root");
            foreach (var variable in ListIn(json, "variables", false)) ReadVariable(variable);
            var root = ReadNodeIn(json, "root", false);
            if (faults.Count > 0) return (null, faults);
            var name = TextIn(json, "name") ?? Path.GetFileNameWithoutExtension(file);
            // Variables whose type is still unknown are used by no task, and can be left out.
            var used = variables.Values.Where(variable => variable.Type != typeof(SharedVariable));
            return (new TreeAsset(name, root!, memorySize, [.. tasks], [.. used]), faults);
        }
        catch (JsonException exception)
        {
            return (null, [new TemplateFault(file, (int)(exception.LineNumber ?? 0) + 1, exception.Message)]);
        }
    }

    private void ReadVariable(TreeJson json)
    {
        Allow(json, "name", "type", "value");
        if (TextIn(json, "name") is not { Length: > 0 } name || TextIn(json, "type") is not { } kind)
        {
            Fault(json, "A variable needs a name and a type");
            return;
        }
        if (!Kinds.TryGetValue(kind, out var type))
        {
            Fault(json, $"Unknown type '{kind}'");
            return;
        }
        object? value = null;
        if (json.Fields!.TryGetValue("value", out var authored) && (value = ValueOf(type, authored)) is null)
            Fault(authored, $"'{name}' needs a value of type {kind}");
        var holder = kind == "entity" ? type : typeof(SharedVariable<>).MakeGenericType(type);
        if (!variables.TryAdd(name, new VariablePlan(name, holder, value))) Fault(json, $"There are two variables '{name}'");
    }

    /// <param name="json">The node that contains it.</param>
    /// <param name="name">Field of that node in which it stands.</param>
    /// <param name="isTest">Whether it is part of a test, where actions are not allowed.</param>
    private TreeNode? ReadNodeIn(TreeJson json, string name, bool isTest)
    {
        if (json.Fields?.GetValueOrDefault(name) is { } child) return ReadNode(child, isTest);
        Fault(json, $"'{name}' is missing");
        return null;
    }

    private TreeNode? ReadNode(TreeJson json, bool isTest)
    {
        if (TextIn(json, "type") is not { } type)
        {
            Fault(json, "A node needs a type");
            return null;
        }
        TreeNode? node = type switch
        {
            "Sequence" => new Row(Children(), TreeResult.Success),
            "Selector" => new Row(Children(), TreeResult.Failure),
            "RandomSelector" => new RandomRow(Children()),
            "Parallel" => ReadParallel(),
            "While" => ReadWhile(),
            "Repeat" => new Repeat(Child("times"), WholeIn(json, "times") ?? -1, false),
            "UntilFailure" => new Repeat(Child(), -1, true),
            "Inverter" => new ResultChanger(Child(), TreeResult.Failure),
            "Succeed" => new ResultChanger(Child(), TreeResult.Success),
            "ReceivedEvent" => ReadEvent(),
            _ => ReadTask(json, type, isTest),
        };
        if (node is null) return null;
        node.Slot = memorySize;
        memorySize += node.MemorySize;
        return node;

        TreeNode[] Children(string also = "type")
        {
            Allow(json, "type", "children", also);
            // A child with a fault is null here. That does no harm, because a tree with faults is not returned.
            return [.. ListIn(json, "children", true).Select(child => ReadNode(child, isTest)!)];
        }

        TreeNode Child(string also = "type")
        {
            Allow(json, "type", "child", also);
            return ReadNodeIn(json, "child", isTest)!;
        }

        Parallel ReadParallel()
        {
            var until = json.Fields!.TryGetValue("until", out var authored) ? authored.Value as string : "all";
            if (until is not ("all" or "first")) Fault(authored!, "'until' is \"all\" or \"first\"");
            return new Parallel(Children("until"), until == "first");
        }

        While ReadWhile()
        {
            Allow(json, "type", "test", "child");
            return new While(ReadNodeIn(json, "test", true)!, ReadNodeIn(json, "child", isTest)!);
        }

        ReceivedEvent ReadEvent()
        {
            Allow(json, "type", "name");
            if (TextIn(json, "name") is not { Length: > 0 }) Fault(json, "'name' is missing");
            return new ReceivedEvent(TextIn(json, "name") ?? "");
        }
    }

    private TaskNode? ReadTask(TreeJson json, string name, bool isTest)
    {
        if (!TreeAsset.TaskTypes.TryGetValue(name, out var type))
        {
            Fault(json, $"Unknown type '{name}'");
            return null;
        }
        if (isTest && !type.IsSubclassOf(typeof(TreeConditional))) Fault(json, $"'{name}' acts, a test only looks");
        var plan = new TaskPlan(type);
        foreach (var field in TaskPlan.FieldsOf(type))
        {
            if (field.Name == TreeAsset.Owner && TaskPlan.IsShared(field)) Bind(plan, json, field, TreeAsset.Owner);
        }
        foreach (var (fieldName, value) in json.Fields!)
        {
            if (fieldName is "type" or TreeAsset.Owner) continue;
            if (TaskPlan.FieldsOf(type).FirstOrDefault(field => field.Name == fieldName) is { } field) ReadField(plan, field, value);
            else Fault(value, $"{name} has no '{fieldName}'");
        }
        tasks.Add(plan);
        return new TaskNode(tasks.Count - 1);
    }

    private void ReadField(TaskPlan plan, FieldInfo field, TreeJson json)
    {
        if (TaskPlan.IsShared(field) && json.Fields is not null && TextIn(json, "var") is { } variable) Bind(plan, json, field, variable);
        else if (ValueOf(TaskPlan.ValueType(field.FieldType), json) is { } value) plan.Constants.Add((field, value));
        else Fault(json, $"This is no value for '{field.Name}'");
    }

    private void Bind(TaskPlan plan, TreeJson json, FieldInfo field, string name)
    {
        if (name == TreeAsset.Owner) variables.TryAdd(name, new VariablePlan(name, typeof(SharedVariable), null));
        if (!variables.TryGetValue(name, out var variable))
        {
            Fault(json, $"There is no variable '{name}'");
            return;
        }
        if (variable.Type == typeof(SharedVariable) && !TaskPlan.ValueType(field.FieldType).IsValueType)
            variable = variables[name] = variable with { Type = field.FieldType };
        if (field.FieldType.IsAssignableFrom(variable.Type)) plan.Bindings.Add((field, name));
        else Fault(json, $"'{name}' is of another type than '{field.Name}'");
    }

    private static object? ValueOf(Type type, TreeJson json) => json.Value switch
    {
        double number when type == typeof(float) => (float)number,
        double number when number == (int)number && type == typeof(int) => (int)number,
        double number when number == (int)number && type.IsEnum => Enum.ToObject(type, (int)number),
        bool or string when json.Value.GetType() == type => json.Value,
        string text when type.IsEnum => Enum.TryParse(type, text, out var value) ? value : null,
        TreeJson[] { Length: 3 } list when type == typeof(Vector3) && Array.TrueForAll(list, item => item.Value is double) =>
            new Vector3((float)(double)list[0].Value!, (float)(double)list[1].Value!, (float)(double)list[2].Value!),
        _ => null,
    };

    private string? TextIn(TreeJson json, string name) => json.Fields?.GetValueOrDefault(name)?.Value as string;

    private int? WholeIn(TreeJson json, string name)
    {
        if (json.Fields?.GetValueOrDefault(name) is not { } field) return null;
        if (ValueOf(typeof(int), field) is int whole) return whole;
        Fault(field, $"'{name}' is a whole number");
        return null;
    }

    private TreeJson[] ListIn(TreeJson json, string name, bool isNeeded)
    {
        var field = json.Fields?.GetValueOrDefault(name);
        if (field?.List is { } list && (list.Length > 0 || !isNeeded)) return list;
        if (field is not null || isNeeded) Fault(field ?? json, $"'{name}' needs a list");
        return [];
    }

    private void Allow(TreeJson json, params ReadOnlySpan<string> names)
    {
        foreach (var (name, field) in json.Fields ?? [])
        {
            if (!names.Contains(name)) Fault(field, $"Unknown field '{name}'");
        }
    }

    private void Fault(TreeJson json, string text) => faults.Add(new TemplateFault(file, json.Line, text));
}
