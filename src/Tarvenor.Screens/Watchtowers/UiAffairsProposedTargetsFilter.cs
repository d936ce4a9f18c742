/*
 * Holds the targets of the chosen kind, remembers a filter for each kind, and reports through
 * Filtered which targets remain. SetEntries reads the targets and works out what can be chosen;
 * the arrow and reset buttons change Choice. Both ways end in FilterEntries, which updates the bar
 * and raises the event. Choosing a kind needs active VIP and a high enough VIP level, while
 * choosing a level does not. When VIP is found inactive, chosen kinds are dropped for all tabs.
 */
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Model.Watchtowers.WatchtowerModel;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Narrows the proposed targets down, by level and, for VIPs, by kind. Each kind of targets keeps its own filter.</summary>
public sealed class UiAffairsProposedTargetsFilter : UiServerDrivenView
{
    /// <summary>
    /// Compared with Choice to see whether anything is chosen, and used where a tab has no filter
    /// yet. All three values must be given: `new TargetChoice()` would skip the defaults of the
    /// parameters and leave Monster null.
    /// </summary>
    static readonly TargetChoice s_any = new(Level: 0, Monster: "", UiResourceType.Invalid);

    readonly Dictionary<WmEntityType, TargetChoice> m_filtersPerTab = [];
    readonly List<WatchtowerEntry> m_currentEntries = [];
    /// <summary>What can be chosen from. The first of each means any.</summary>
    List<int> m_possibleLevels = [0];
    List<string> m_possibleMonsters = [""];
    List<UiResourceType> m_possibleFarmingGroundTypes = [UiResourceType.Invalid];
    WmEntityType m_currentEntityType = WmEntityType.Monster;
    bool m_vipActive;

    [Inject] public IStatsDataProvider StatsDataProvider { get; set; }

    [Authored] public SceneObject m_bar;
    [Authored] public UiButton m_btTypeLeft, m_btTypeRight, m_btLevelLeft, m_btLevelRight, m_btReset;
    [Authored] public Text m_type, m_level;
    /// <summary>Tells from which VIP level on the kind can be chosen.</summary>
    [Authored] public Text m_inactiveText;
    [Authored] public int m_maxEntryCountPerLevel = 2;

    /// <summary>The targets to be shown, and whether the player has just changed the filter.</summary>
    public event Action<IReadOnlyList<WatchtowerEntry>, bool>? Filtered;

    /// <summary>Dungeons are few and never filtered.</summary>
    bool IsFiltered => m_currentEntries.Count >= 2 && m_currentEntityType != WmEntityType.Dungeon;
    bool IsMonsterMode => m_currentEntityType == WmEntityType.Monster;
    /// <summary>
    /// Counts the leading "any" too, so one known kind gives 2, and below 2 there is nothing to
    /// step to.
    /// </summary>
    int TypeCount => IsMonsterMode ? m_possibleMonsters.Count : m_possibleFarmingGroundTypes.Count;
    static int UnlockLevel => Data.VipDataProvider.GetUnlockLevel(UiModifierTarget.HuntFilterByType);
    static bool IsLevelTooLow => Data.PlayerDataProvider.GetVipLevel() < UnlockLevel;

    /// <summary>
    /// Belongs to the current entity type, so that type must be set before this is read or written.
    /// </summary>
    TargetChoice Choice
    {
        get => m_filtersPerTab.GetValueOrDefault(m_currentEntityType, s_any);
        set => m_filtersPerTab[m_currentEntityType] = value;
    }

    /// <summary>Takes the targets that the watchtower knows now. What the player has chosen stays as long as there is such a target,
    /// and while the list is still empty.</summary>
    public void SetEntries(WmEntityType mode)
    {
        m_currentEntityType = mode;
        m_currentEntries.Clear();
        // GetEntry returns false behind the last target, which ends the loop.
        for (int i = 0; Data.WatchtowerDataProvider.GetEntry(mode, i, out var entry); i++) m_currentEntries.Add(entry);
        // Targets of levels 5, 3 and 5 give 0, 3, 5. Step walks through this order.
        m_possibleLevels = [0, .. m_currentEntries.Select(entry => entry.level).Distinct().Order()];
        m_possibleMonsters = ["", .. m_currentEntries.Select(entry => entry.monsterType).OfType<string>().Distinct().Order(StringComparer.Ordinal)];
        m_possibleFarmingGroundTypes = [UiResourceType.Invalid, .. m_currentEntries.Select(entry => entry.farmingGroundType).Distinct().Order()];
        // With fewer than two targets the choice is left unchecked. A chosen level 5 thus outlives
        // a list with a single target of level 3, and is checked again once there are two.
        if (IsFiltered)
            Choice = new(Keep(m_possibleLevels, Choice.Level), Keep(m_possibleMonsters, Choice.Monster), Keep(m_possibleFarmingGroundTypes, Choice.Ground));
        FilterEntries(changed: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isActive = Data.VipDataProvider.IsActive();
        // The tick each second matters only when VIP starts or runs out. Other updates go on,
        // because the player's VIP level may have changed.
        if (updateType == UiLogicEventType.OneSecondUpdate && isActive == m_vipActive) return;
        m_vipActive = isActive;
        m_inactiveText.SceneObject.SetActive(!isActive || IsLevelTooLow);
        m_inactiveText.Value = UiTextTools.Fill("base.watchtower.from_vip", Math.Max(1, UnlockLevel));
        if (isActive) return;
        // Only the level survives, since it needs no VIP. The loop runs over a copy, because it
        // writes to the dictionary.
        foreach (var (tab, choice) in m_filtersPerTab.ToArray()) m_filtersPerTab[tab] = s_any with { Level = choice.Level };
        FilterEntries(changed: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.PlayerData);
        m_btLevelLeft.SetClickCallback(_ => StepLevel(-1));
        m_btLevelRight.SetClickCallback(_ => StepLevel(1));
        m_btTypeLeft.SetClickCallback(_ => StepType(-1));
        m_btTypeRight.SetClickCallback(_ => StepType(1));
        m_btReset.SetClickCallback(OnBtReset);
    }

    static T Keep<T>(List<T> possible, T chosen) => possible.Contains(chosen) ? chosen : possible[0];
    /// <summary>
    /// Steps round in a circle. Adding the count keeps the remainder from going negative: in 0, 3,
    /// 5, a step of -1 from 0 gives (0 - 1 + 3) % 3 = 2, which is level 5.
    /// </summary>
    static T Step<T>(List<T> possible, T chosen, int by) => possible[(possible.IndexOf(chosen) + by + possible.Count) % possible.Count];

    void FilterEntries(bool changed)
    {
        m_bar.SetActive(IsFiltered);
        m_btReset.Get<ButtonPart>()!.Closed = Choice == s_any;
        m_level.Value = Choice.Level == 0 ? UiTextTools.Localize("base.watchtower.filter_any") : UiTextTools.Fill("base.watchtower.level_x", Choice.Level);
        m_type.Value = Choice.Monster != "" ? UiTextTools.GetMonsterName(Choice.Monster)
            : Choice.Ground != UiResourceType.Invalid ? UiTextTools.GetFarmingGroundTypeName(Choice.Ground, null)
            : UiTextTools.Localize("base.watchtower.filter_any_type");
        // Unfiltered, listeners get the live list, which the next SetEntries clears, so they must
        // not keep it. With nothing chosen and 7 as the highest level slain, only beasts of levels
        // 6 to 8 pass: the first of level 8, and of level 6 one of each kind that has none of
        // level 7.
        Filtered?.Invoke(!IsFiltered ? m_currentEntries : TargetFilter.Filter(
            m_currentEntries, m_currentEntityType, Choice, StatsDataProvider.GetHighestMonsterLevelKilled(), m_maxEntryCountPerLevel), changed);
    }

    bool StepLevel(int by)
    {
        if (m_possibleLevels.Count < 2) return false;
        Choice = Choice with { Level = Step(m_possibleLevels, Choice.Level, by) };
        FilterEntries(changed: true);
        return true;
    }

    bool StepType(int by)
    {
        // Without the right to choose a kind, a click opens the overlay about becoming a VIP and
        // leaves the filter as it is. If the level is too low and VIP is inactive as well, the
        // level is given as the reason.
        if (IsLevelTooLow || !Data.VipDataProvider.IsActive())
        {
            var restriction = IsLevelTooLow ? VipRestriction.LevelTooLow : VipRestriction.VipNotActive;
            OverlayStack?.Push(OverlayType.BecomeVip, new VipOverlayContext(restriction, UnlockLevel));
            return true;
        }
        if (TypeCount < 2) return false;
        Choice = IsMonsterMode
            ? Choice with { Monster = Step(m_possibleMonsters, Choice.Monster, by) }
            : Choice with { Ground = Step(m_possibleFarmingGroundTypes, Choice.Ground, by) };
        FilterEntries(changed: true);
        return true;
    }

    bool OnBtReset(UiButton button)
    {
        // Clears the filter of the current tab only.
        Choice = s_any;
        FilterEntries(changed: true);
        return true;
    }
}
