using Tarvenor.Proto.Generator.Files;

namespace Tarvenor.Proto.Generator.Types;

/// <summary>All messages and enums of all files, with resolved field types.</summary>
sealed record Catalogue(Sequence<MessageType> Messages, Sequence<EnumType> Enums, Sequence<Problem> Problems)
{
    public static Catalogue Link(IReadOnlyList<ProtoFile> files)
    {
        var broken = files.Where(file => file.Problem != null).Select(file => file.Problem!).ToList();
        var names = new TypeNames(files);
        var linker = new FieldLinker(names);
        var messages = files.SelectMany(file => file.Messages.Where(message => names.IsFirst(file, message.Name, message.Place))
            .Select(message => new MessageType(
            file.ImportName, file.Namespace, message.Name, $"{file.Package}.{message.Name}", message.Comment,
            new(message.Fields.Select(field => linker.Link(file, field)).OfType<Field>().OrderBy(field => field.Number))))).ToList();
        var enums = files.SelectMany(file => file.Enums.Where(type => names.IsFirst(file, type.Name, type.Place)).Select(type => new EnumType(
            file.ImportName, file.Namespace, type.Name, type.Comment, type.Values)));
        // If a file has a syntax error, its types are missing in other files. Only the syntax error is reported.
        return new(new(messages), new(enums), new(broken.Count > 0 ? broken : names.Problems.Concat(linker.Problems)));
    }
}
