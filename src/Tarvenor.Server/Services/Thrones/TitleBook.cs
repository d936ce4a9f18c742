using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Thrones;

/// <summary>The titles of the throne war, with their modifiers and power.</summary>
sealed class TitleBook(World world, StaticDataBook definitions) : IModifierSource, IPowerSource
{
    public string RulersTitle => definitions.Data.playerTitles.First(title => title.isRuler).title;

    /// <summary>All assigned titles with their holders.</summary>
    public IReadOnlyDictionary<string, long> All => world.Table<ThroneRow>().Get(0)?.Titles ?? [];

    /// <summary>The titles that nobody has.</summary>
    public IEnumerable<string> Free => definitions.Data.playerTitles.Select(title => title.title).Where(title => !All.ContainsKey(title));

    /// <summary>Returns an empty string for persons without a title.</summary>
    public string Of(long person) => All.FirstOrDefault(held => held.Value == person).Key ?? "";
    public bool IsRuler(long person) => Of(person) == RulersTitle;

    public Resp.PlayerTitleData? Find(string title) => definitions.Data.playerTitles.Find(data => data.title == title);

    /// <summary>Removes any other title of the person.</summary>
    public void Give(string title, long person)
    {
        Take(person);
        world.Table<ThroneRow>().Edit(0)!.Titles[title] = person;
    }

    public void Take(long person)
    {
        if (Of(person) is { Length: > 0 } title) world.Table<ThroneRow>().Edit(0)!.Titles.Remove(title);
    }

    public IEnumerable<IModifierSource.Grant> Grants(long player) => Find(Of(player)) is not { } title ? [] : title.modifiers.Select(bonus =>
        new IModifierSource.Grant(Shr.ModifierSource.ModifierSource_PLAYER_TITLE, bonus.target, title.title, bonus.values!.factor, bonus.values.summand));

    public long Power(long player) => Find(Of(player))?.power ?? 0;
}
