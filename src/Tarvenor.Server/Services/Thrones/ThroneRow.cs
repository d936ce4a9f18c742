using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>The state of the throne. There is a single row, which belongs to the world.</summary>
[Table("throne")]
public sealed class ThroneRow : Row
{
    /// <summary>In worlds of earlier versions, the titles are English words instead of text keys.</summary>
    static readonly Dictionary<string, string> s_formerTitles = new()
    {
        ["River king"] = "base.thronewars.TITLE_RULER",
        ["Master builder"] = "base.thronewars.TITLE_BUILDER",
        ["Commander"] = "base.thronewars.TITLE_COMMANDER",
        ["High healer"] = "base.thronewars.TITLE_HEALER",
        ["Royal hunter"] = "base.thronewars.TITLE_HUNTER",
        ["Treasurer"] = "base.thronewars.TITLE_TREASURER",
    };

    /// <summary>The alliance that holds the throne; 0 for none.</summary>
    public int HolderId { get; set; }
    /// <summary>The time at which the throne's bot guards were last defeated.</summary>
    public long GuardsLostAt { get; set; }
    /// <summary>The start of the running war or of the next one.</summary>
    public long WarStartsAt { get; set; }
    public long WarEndsAt { get; set; }
    /// <summary>The holders of the titles, players or bots. Nobody has more than one title.</summary>
    public Dictionary<string, long> Titles
    {
        get;
        set
        {
            field = [];
            foreach (var (title, holder) in value) field[s_formerTitles.GetValueOrDefault(title, title)] = holder;
        }
    } = [];
}
