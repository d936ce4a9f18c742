/*
 * Answers questions about the research trees: where a power stands, which parents and temple level
 * it needs, and what its levels give. Nearly all answers start at the tree in the DivinePowers
 * model. Find looks up a power by id, LevelOf goes on to one level of its definition, and Row
 * picks a row of a group. These helpers yield null or an empty row for unknown ids and indexes,
 * which the public methods turn into -1, Invalid, null or a neutral number.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Powers;

/// <summary>Reads the trees of research and what is researched of them.</summary>
public sealed partial class DivinePowersDataProvider : IDivinePowersDataProvider
{
    [Inject] public StartupDataModel StartupData { get; set; }
    [Inject] public DivinePowersModel DivinePowers { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IAllianceDataProvider AllianceDataProvider { get; set; }

    public int GetRowCount(UiDivinePowerGroup group) => DivinePowers.Tree.Rows(group).Count;
    public int GetCount(UiDivinePowerGroup group, int row) => Row(group, row).Count;
    public string? GetId(UiDivinePowerGroup group, int row, int index) => Row(group, row).ElementAtOrDefault(index)?.Id;

    /// <summary>
    /// An unknown id sets all three to their zero values, so row 0 and index 0 do not prove that
    /// the power was found.
    /// </summary>
    public void GetIndexInfo(string id, out UiDivinePowerGroup group, out int row, out int index) =>
        (group, row, index) = Find(id) is { } power ? (power.Group, power.Row, power.IndexInRow) : default;

    public int GetDivinePowerRow(string id) => Find(id)?.Row ?? -1;
    public UiDivinePowerGroup GetGroup(string id) => Find(id)?.Group ?? UiDivinePowerGroup.Invalid;

    /// <summary>
    /// Parents are stored per level of the power. The list is cleared first, so it is empty after
    /// false; true with an empty list means that the level exists but has no parents.
    /// </summary>
    public bool GetParentIds(List<string> ids, string id, int level)
    {
        ids.Clear();
        if (Find(id)?.Parents.ElementAtOrDefault(level) is not { } parents) return false;
        foreach (var parent in parents) ids.Add(parent.Power.Id);
        return true;
    }

    public int GetRequiredLevel(string id) => Find(id)?.TempleLevel ?? -1;

    /// <summary>
    /// Looks only at the direct parents of that one target level. -1 covers an unknown target, a
    /// level out of range and a power that is not among the parents.
    /// </summary>
    public int GetRequiredLevel(string targetId, int targetLevel, string requiredId)
    {
        foreach (var parent in Find(targetId)?.Parents.ElementAtOrDefault(targetLevel) ?? [])
            if (parent.Power.Id == requiredId) return parent.Level;
        return -1;
    }

    public string? GetUnlockingDivinePower(UiTroopId troop) => DivinePowers.Tree.GetUnlockingDivinePower(troop);
    public string? GetNextExtraMarchDivinePower() => NextWith(Shr.ModifierTarget.ModifierTarget_MARCH_AMOUNT);
    public string? GetNextExtraMarchPresetDivinePower() => NextWith(Shr.ModifierTarget.ModifierTarget_MARCH_PRESET);

    public UiBuildingType GetBuildingTypeFromModifierTarget(UiModifierTarget target)
    {
        // A target that converts to 0 is refused here, as it would otherwise match the first power
        // whose appliesTo is 0 too.
        var wanted = UiEnumHelper.Convert(target);
        return wanted != 0 && DivinePowers.Tree.All.FirstOrDefault(power => power.Definition.appliesTo == wanted) is { } found
            ? TempleOf(found.Group)
            : UiBuildingType.Invalid;
    }

    public bool HasValidModifierTarget(string id) => Find(id) is { Definition.appliesTo: not Shr.ModifierTarget.ModifierTarget_INVALID };
    /// <summary>
    /// The level is only checked for existence; the type belongs to the whole power. LevelOf can be
    /// non-null only if Find succeeds, which is what the ! relies on.
    /// </summary>
    public UiDivinePowerType GetModifierType(string id, int level) =>
        LevelOf(id, level) == null ? UiDivinePowerType.Invalid : UiEnumHelper.Convert(Find(id)!.Definition.divinePowerType);
    public UiModifierTarget GetModifierTarget(string id, int level) =>
        LevelOf(id, level) == null ? UiModifierTarget.Invalid : UiEnumHelper.Convert(Find(id)!.Definition.appliesTo);
    /// <summary>
    /// The stored factor is a share on top of 1: 0.25 gives 1.25. Without a level or modifier the
    /// result is 1, which changes nothing when multiplied.
    /// </summary>
    public float GetModifierFactor(string id, int level) => 1 + (LevelOf(id, level)?.modifier?.factor ?? 0);
    public float GetModifierAbsolute(string id, int level) => LevelOf(id, level)?.modifier?.summand ?? 0;
    public int GetPowerGain(string id, int level) => LevelOf(id, level)?.power ?? 0;

    DivinePowerNode? Find(string id) => DivinePowers.Tree.Find(id);
    Resp.DivinePowerLevel? LevelOf(string id, int level) => Find(id)?.Definition.levels.ElementAtOrDefault(level);
    IReadOnlyList<DivinePowerNode> Row(UiDivinePowerGroup group, int row) => DivinePowers.Tree.Rows(group).ElementAtOrDefault(row) ?? [];

    /// <summary>
    /// Takes the unresearched power in the lowest row, or null if none is left. With matches in
    /// rows 2, 5 and 7, and the one in row 2 already at level 0, the answer is the one in row 5.
    /// </summary>
    string? NextWith(Shr.ModifierTarget target) =>
        DivinePowers.Tree.All.Where(power => power.Definition.appliesTo == target && GetLevel(power.Id) < 0).MinBy(power => power.Row)?.Id;

    /// <summary>
    /// Groups without a temple of their own fall through to Invalid.
    /// </summary>
    static UiBuildingType TempleOf(UiDivinePowerGroup group) => group switch
    {
        UiDivinePowerGroup.Wealth => UiBuildingType.TempleOfWealth,
        UiDivinePowerGroup.War => UiBuildingType.TempleOfWar,
        UiDivinePowerGroup.Protection => UiBuildingType.TempleOfProtection,
        _ => UiBuildingType.Invalid,
    };
}
