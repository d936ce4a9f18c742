/*
 * Maps template paths to builder classes and runs them. Register fills a table of whole paths and
 * a list of prefixes from the attributes in an assembly, so it must run before Build looks a path
 * up. Both normalise their paths first, which keeps them comparable.
 */
using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>Finds the builder for the path of a template.</summary>
static class Templates
{
    static readonly Dictionary<string, Type> s_whole = [];
    static readonly List<(string Start, Type Builder)> s_groups = [];

    static Templates() => Statics.OnReset(Reset);

    internal static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            foreach (var mark in type.GetCustomAttributes<TemplateAttribute>()) Add(AssetBundle.Normalize(mark.Path), type);
    }

    internal static SceneObject Build(AssetBundle bundle, AssetEntry entry)
    {
        var type = Find(AssetBundle.Normalize(entry.Path)) ?? throw new InvalidDataException($"nothing builds the template {entry.Path}");
        // Each build gets a fresh instance, so a marked class needs ITemplateBuilder and a public
        // parameterless constructor.
        var builder = (ITemplateBuilder)Activator.CreateInstance(type)!;
        return Scenes.BuildOutside(() => builder.Build(new(bundle, entry)));
    }

    static void Add(string path, Type type)
    {
        if (path.EndsWith('*')) s_groups.Add((path[..^1], type));
        else if (!s_whole.TryAdd(path, type) && s_whole[path] != type)
            throw new InvalidOperationException($"{type.Name} and {s_whole[path].Name} both build {path}");
    }

    /// <summary>The longest matching prefix wins.</summary>
    static Type? Find(string path) =>
        s_whole.TryGetValue(path, out var type)
            ? type
            : s_groups.Where(g => path.StartsWith(g.Start, StringComparison.Ordinal)).MaxBy(g => g.Start.Length).Builder;

    static void Reset()
    {
        s_whole.Clear();
        s_groups.Clear();
    }
}
