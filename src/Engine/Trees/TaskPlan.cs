using System.Reflection;

namespace Engine;

/// <summary>A variable of a tree.</summary>
/// <param name="Type">Type of the <see cref="SharedVariable"/> that holds its value.</param>
internal sealed record VariablePlan(string Name, Type Type, object? Value);

/// <summary>Describes how to make the task of a leaf: which of its fields get a constant, and which a variable of the tree.</summary>
internal sealed class TaskPlan(Type type)
{
    private readonly FieldInfo[] shared = [.. FieldsOf(type).Where(IsShared)];

    public List<(FieldInfo Field, object Value)> Constants { get; } = [];

    public List<(FieldInfo Field, string Variable)> Bindings { get; } = [];

    public static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public);

    public static bool IsShared(FieldInfo field) => field.FieldType.IsSubclassOf(typeof(SharedVariable));

    /// <summary>Returns the type of a field's value; for a shared variable, that of the value inside.</summary>
    public static Type ValueType(Type type)
    {
        var shared = type;
        while (shared is not null && !IsValueHolder(shared)) shared = shared.BaseType;
        return shared?.GetGenericArguments()[0] ?? type;
    }

    public TreeTask Make(Dictionary<string, SharedVariable> variables, List<(SharedVariable, object?)> initialValues)
    {
        var task = (TreeTask)Activator.CreateInstance(type)!;
        foreach (var (field, name) in Bindings) field.SetValue(task, variables[name]);
        foreach (var field in shared)
        {
            if (Bindings.Exists(binding => binding.Field == field)) continue;
            // Every task gets a variable of its own for a constant, because the task may write to the variable.
            var variable = (SharedVariable?)field.GetValue(task) ?? (SharedVariable)Activator.CreateInstance(field.FieldType)!;
            field.SetValue(task, variable);
            var constant = Constants.Find(constant => constant.Field == field).Value;
            initialValues.Add((variable, constant ?? variable.Boxed));
        }
        foreach (var (field, value) in Constants)
        {
            if (!IsShared(field)) field.SetValue(task, value);
        }
        return task;
    }

    private static bool IsValueHolder(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(SharedVariable<>);
}
