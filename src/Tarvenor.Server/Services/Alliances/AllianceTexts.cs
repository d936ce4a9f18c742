using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>Validates texts that players write for an alliance.</summary>
sealed class AllianceTexts(AllianceBook alliances, StaticDataBook definitions)
{
    /// <param name="self">The alliance that is renamed; null for a new one.</param>
    public (string Name, string Tag) ReadNames(Req.Alliance request, AllianceRow? self = null)
    {
        var limits = definitions.Data;
        string name = ReadName(request.name, limits.minimumAllianceNameLength, limits.maximumAllianceNameLength, self?.Name);
        string tag = ReadName(request.tag, limits.minimumAllianceTagLength, limits.maximumAllianceTagLength, self?.Tag);
        var others = alliances.All.Where(other => other != self).ToList();
        if (others.Exists(other => other.Name.Equals(name, StringComparison.OrdinalIgnoreCase))) throw AllianceRefusal.NameTaken();
        if (others.Exists(other => other.Tag.Equals(tag, StringComparison.OrdinalIgnoreCase))) throw AllianceRefusal.TagTaken();
        return (name, tag);
    }

    /// <summary>Clients send a space for an empty text.</summary>
    public static string ReadText(string text, int mostCharacters)
    {
        text = text.ReplaceLineEndings("\n").Trim();
        if (text.Length > mostCharacters || text.Any(letter => char.IsControl(letter) && letter != '\n')) throw Refusal.BadText();
        return ForeignText.Clean(text);
    }

    /// <summary>An unchanged name is always valid, because the names of bot alliances contain spaces.</summary>
    static string ReadName(string text, int least, int most, string? present)
    {
        if (text == present) return text;
        bool isReadable = text.Length >= least && text.Length <= most && text.All(ForeignText.CanBeInName);
        return isReadable ? ForeignText.Clean(text) : throw Refusal.BadText();
    }
}
