using Tarvenor.Proto.Generator.Files;

namespace Tarvenor.Proto.Generator.Types;

/// <summary>Resolves the type names in field declarations.</summary>
sealed class TypeNames
{
    readonly Dictionary<string, NamedType> _types = [];

    public List<Problem> Problems { get; } = [];

    public TypeNames(IEnumerable<ProtoFile> files)
    {
        foreach (var file in files)
        {
            foreach (var message in file.Messages) Add(file, message.Name, message.Place, null);
            foreach (var type in file.Enums) Add(file, type.Name, type.Place, type);
        }
    }

    /// <summary>Returns false for a duplicate declaration of a type.</summary>
    public bool IsFirst(ProtoFile file, string name, Place place) => _types[$"{file.Package}.{name}"] is var type && type.File == file && type.Place == place;

    /// <summary>Searches the package first, and then its parent packages, as the language specifies.</summary>
    public NamedType? Find(string package, string name)
    {
        for (string scope = package; ; scope = scope.Substring(0, scope.LastIndexOf('.')))
        {
            if (_types.TryGetValue($"{scope}.{name}", out var type)) return type;
            if (scope.IndexOf('.') < 0) return null;
        }
    }

    void Add(ProtoFile file, string name, Place place, ProtoEnum? values)
    {
        string fullName = $"{file.Package}.{name}";
        if (_types.TryGetValue(fullName, out var first)) Problems.Add(new(file.Path, place, $"{name} stands in {first.File.ImportName}, too"));
        else _types.Add(fullName, new(file, name, place, values));
    }
}

/// <summary>A message, or an enum with its values.</summary>
sealed record NamedType(ProtoFile File, string Name, Place Place, ProtoEnum? Enum);
