/*
 * Builds a TreeAsset from JSON text in one pass: first the variables, then the nodes from the root
 * down, with a TaskPlan for each leaf task. Methods that meet a fault note it and go on, so that
 * one reading reports as many as possible; a single fault is enough to return no tree. Faults,
 * tasks, variables and the memory size pile up in the fields, so each file needs a reader of its
 * own.
 */
using System.Reflection;
using System.Text.Json;

namespace Engine;

/// <summary>Reads a behaviour tree from its JSON file. If the file has faults, reports them with their lines instead.</summary>
internal sealed class TreeReader(string file)
{
    /// <summary>
    /// Maps the type names of the file to the types of the values. SharedVariable itself stands for
    /// a type that is not known yet, which Bind and Read test for.
    /// </summary>
    private static readonly Dictionary<string, Type> VariableTypes = new()
    {
        ["int"] = typeof(int),
        ["float"] = typeof(float),
        ["bool"] = typeof(bool),
        ["vector"] = typeof(Vector3),
        ["text"] = typeof(string),
        ["object"] = typeof(object),
        // The engine does not know the game's type of units. It takes the type from the first task that uses the variable.
        ["entity"] = typeof(SharedVariable),
    };

    private readonly List<TemplateFault> faults = [];
    /// <summary>
    /// The position of a plan in this list is the index by which its TaskNode finds the task, so
    /// the order must stay as it is.
    /// </summary>
    private readonly List<TaskPlan> tasks = [];
    private readonly Dictionary<string, VariablePlan> variables = [];
    /// <summary>
    /// First free slot while nodes are read; in the end, the size of the memory that each unit
    /// needs for the tree.
    /// </summary>
    private int memorySize;

    public (TreeAsset? Tree, IReadOnlyList<TemplateFault> Faults) Read(string text)
    {
        try
        {
            var json = TreeJson.Parse(text);
            AllowOnly(json, "name", "variables", "root");
            // Variables come before the nodes, because Bind can only find those that have been
            // read.
            foreach (var variable in ListIn(json, "variables", isNeeded: false)) ReadVariable(variable);
            var root = ReadNodeIn(json, "root", isTest: false);
            if (faults.Count > 0) return (null, faults);
            var name = TextIn(json, "name") ?? Path.GetFileNameWithoutExtension(file);
            // Variables whose type is still unknown are used by no task, and can be left out.
            var used = variables.Values.Where(variable => variable.Type != typeof(SharedVariable));
            return (new TreeAsset(name, root!, memorySize, [.. tasks], [.. used]), faults);
        }
        catch (JsonException exception)
        {
            // LineNumber counts from 0, faults count from 1. Only the parser throws this, before
            // any other fault can have been noted.
            return (null, [new TemplateFault(file, (int)(exception.LineNumber ?? 0) + 1, exception.Message)]);
        }
    }

    private void ReadVariable(TreeJson json)
    {
        AllowOnly(json, "name", "type", "value");
        if (TextIn(json, "name") is not { Length: > 0 } name || TextIn(json, "type") is not { } kind)
        {
            Fault(json, "A variable needs a name and a type");
            return;
        }
        if (!VariableTypes.TryGetValue(kind, out var type))
        {
            Fault(json, $"Unknown type '{kind}'");
            return;
        }
        object? value = null;
        // Without a value field, null stays in the plan and the variable keeps its type's default.
        // ValueOf has no case for object and entity, so a value given for one of these is a fault.
        if (json.Fields!.TryGetValue("value", out var field) && (value = ValueOf(type, field)) is null)
            Fault(field, $"'{name}' needs a value of type {kind}");
        var variableType = kind == "entity" ? type : typeof(SharedVariable<>).MakeGenericType(type);
        // The first of two variables with the same name is kept, so that tasks can still be
        // checked against it.
        if (!variables.TryAdd(name, new VariablePlan(name, variableType, value))) Fault(json, $"There are two variables '{name}'");
    }

    /// <summary>Reads a node that is the value of a field.</summary>
    /// <param name="parent">The node, or the whole tree, that has the field.</param>
    /// <param name="field">Name of the field.</param>
    /// <param name="isTest">Whether the node is part of a test, where actions are not allowed.</param>
    private TreeNode? ReadNodeIn(TreeJson parent, string field, bool isTest)
    {
        if (parent.Fields?.GetValueOrDefault(field) is { } node) return ReadNode(node, isTest);
        Fault(parent, $"'{field}' is missing");
        return null;
    }

    private TreeNode? ReadNode(TreeJson json, bool isTest)
    {
        // This also catches a node that is not a JSON object. From here on, Fields is not null.
        if (TextIn(json, "type") is not { } type)
        {
            Fault(json, "A node needs a type");
            return null;
        }
        TreeNode? node = type switch
        {
            "Sequence" => new SequenceOrSelector(Children(), TreeResult.Success),
            "Selector" => new SequenceOrSelector(Children(), TreeResult.Failure),
            "RandomSelector" => new RandomSelector(Children()),
            "Parallel" => ReadParallel(),
            "While" => ReadWhile(),
            "Repeat" => new Repeat(Child("times"), IntIn(json, "times") ?? Repeat.Endless, untilFailure: false),
            "UntilFailure" => new Repeat(Child(), Repeat.Endless, untilFailure: true),
            "Inverter" => new ResultChanger(Child(), resultOfSuccess: TreeResult.Failure),
            "Succeed" => new ResultChanger(Child(), resultOfSuccess: TreeResult.Success),
            "ReceivedEvent" => ReadEvent(),
            _ => ReadTask(json, type, isTest),
        };
        if (node is null) return null;
        // The children were read in the switch above and have taken their slots already. A
        // sequence of two tasks gives them slots 0 and 1, takes 2 itself and leaves memorySize at
        // 3.
        node.Slot = memorySize;
        memorySize += node.MemorySize;
        return node;

        TreeNode[] Children(params ReadOnlySpan<string> extraFields)
        {
            AllowOnly(json, ["type", "children", .. extraFields]);
            // A child with a fault is null here. That does no harm, because a tree with faults is not returned.
            return [.. ListIn(json, "children", isNeeded: true).Select(child => ReadNode(child, isTest)!)];
        }

        TreeNode Child(params ReadOnlySpan<string> extraFields)
        {
            AllowOnly(json, ["type", "child", .. extraFields]);
            return ReadNodeIn(json, "child", isTest)!;
        }

        Parallel ReadParallel()
        {
            // A missing field means "all". One that is not a string becomes null and is reported
            // below, where field is therefore never null.
            var until = json.Fields!.TryGetValue("until", out var field) ? field.Value as string : "all";
            if (until is not ("all" or "first")) Fault(field!, "'until' is \"all\" or \"first\"");
            return new Parallel(Children("until"), until == "first");
        }

        While ReadWhile()
        {
            AllowOnly(json, "type", "test", "child");
            // The child inherits isTest, so a While inside a test may not contain actions in
            // either part.
            return new While(ReadNodeIn(json, "test", isTest: true)!, ReadNodeIn(json, "child", isTest)!);
        }

        ReceivedEvent ReadEvent()
        {
            AllowOnly(json, "type", "name");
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
        // Reading goes on after this fault, to check the fields of the task as well.
        if (isTest && !type.IsSubclassOf(typeof(TreeConditional))) Fault(json, $"'{name}' is an action, but a test may only contain conditions");
        var plan = new TaskPlan(type);
        foreach (var field in TaskPlan.FieldsOf(type))
        {
            // The unit is bound even though the file does not mention it. The loop below skips a
            // field of this name in the file.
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
        // An object with "var" names a variable of the tree. Anything else must be a constant, for
        // a shared field one of the type inside: 5 is a valid constant for a SharedVariable of
        // float.
        if (TaskPlan.IsShared(field) && json.Fields is not null && TextIn(json, "var") is { } variable) Bind(plan, json, field, variable);
        else if (ValueOf(TaskPlan.ValueType(field.FieldType), json) is { } value) plan.Constants.Add((field, value));
        else Fault(json, $"This is no value for '{field.Name}'");
    }

    private void Bind(TaskPlan plan, TreeJson json, FieldInfo field, string name)
    {
        // Declares the unit's variable when a task first needs it; a declaration in the file
        // stays.
        if (name == TreeAsset.Owner) variables.TryAdd(name, new VariablePlan(name, typeof(SharedVariable), Value: null));
        if (!variables.TryGetValue(name, out var variable))
        {
            Fault(json, $"There is no variable '{name}'");
            return;
        }
        // The first field that holds a reference type decides the type of the variable. A field
        // with a value type, such as float, leaves it open and fails the check below.
        if (variable.Type == typeof(SharedVariable) && !TaskPlan.ValueType(field.FieldType).IsValueType)
            variable = variables[name] = variable with { Type = field.FieldType };
        // The field must accept the variable's type, so a field of a derived type does not take a
        // variable that was given its base type.
        if (field.FieldType.IsAssignableFrom(variable.Type)) plan.Bindings.Add((field, name));
        else Fault(json, $"'{name}' is of another type than '{field.Name}'");
    }

    /// <summary>
    /// Returns null if the value does not fit the type, which callers report; a JSON null is
    /// therefore never accepted. Nothing is rounded: 2.0 is an int, 2.5 is not. Enums can be given
    /// by number or by name, with exact case.
    /// </summary>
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

    /// <summary>
    /// Returns null without a fault both when the field is missing and when it is not a string.
    /// </summary>
    private string? TextIn(TreeJson json, string name) => json.Fields?.GetValueOrDefault(name)?.Value as string;

    /// <summary>
    /// A missing field gives null without a fault, so that the caller can use its default; a wrong
    /// one is reported.
    /// </summary>
    private int? IntIn(TreeJson json, string name)
    {
        if (json.Fields?.GetValueOrDefault(name) is not { } field) return null;
        if (ValueOf(typeof(int), field) is int number) return number;
        Fault(field, $"'{name}' is a whole number");
        return null;
    }

    private TreeJson[] ListIn(TreeJson json, string name, bool isNeeded)
    {
        var field = json.Fields?.GetValueOrDefault(name);
        // An empty list is accepted only where the list is optional.
        if (field?.List is { } list && (list.Length > 0 || !isNeeded)) return list;
        // A wrong field is reported at its own line, a missing one at the line of the object that
        // lacks it.
        if (field is not null || isNeeded) Fault(field ?? json, $"'{name}' needs a list");
        return [];
    }

    private void AllowOnly(TreeJson json, params ReadOnlySpan<string> names)
    {
        foreach (var (name, field) in json.Fields ?? [])
        {
            if (!names.Contains(name)) Fault(field, $"Unknown field '{name}'");
        }
    }

    private void Fault(TreeJson json, string text) => faults.Add(new TemplateFault(file, json.Line, text));
}
