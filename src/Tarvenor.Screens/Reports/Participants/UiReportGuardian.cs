/*
 * Shows one guardian as a report recorded it. `Initialize` stores which guardian is meant, checks
 * the index against the player's view model and tells the caller whether there is anything to
 * show. The later `UpdateContent` fetches the record again by these stored values and passes it to
 * separate steps for the guardian, the players, the gear and the modifiers. The steps share the
 * rule that text or sections without content are hidden.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Guardians;
using static Tarvenor.Vocabulary.UiGuardianGearSlot;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>A guardian as recorded in the report: level, experience, gear and skills.</summary>
public sealed class UiReportGuardian : UiReportView
{
    /// <summary>The slot of each widget in the list of gear.</summary>
    static readonly UiGuardianGearSlot[] s_gearSlotByIndex = [Weapon, Armor, Helmet, Ring, Amulet, Trinket];

    [Inject] public UiReportViewModel ViewModel { get; set; }
    [Inject] public UiModifierListViewModel ModifierListViewModel { get; set; }

    [Authored] public UiGuardianImage m_guardian;
    [Authored] public UiGuardianReportDecorator m_reportDecorator;
    [Authored] public Text m_guardianName, m_stateText;
    /// <summary>The names of the guardian's owner and of its captor.</summary>
    [Authored] public Text m_ownerName, m_capturedByName;
    [Authored] public Text m_experience;
    [Authored] public SceneObject m_gearParent;
    [Authored] public GuardianGearReportSlot[] m_gearReportsSlots;
    /// <summary>Null where there is no space for it.</summary>
    [Authored] public UiGuardianBattleSkillList? m_skillList;
    [Authored] public SceneObject? m_skillWindow;

    ReportGuardianType m_guardianType = ReportGuardianType.Invalid;
    /// <summary>
    /// Negative until `Initialize` has run, which makes `UpdateContent` stop early.
    /// </summary>
    int m_guardianIndex = -1;
    long m_playerId = -1;

    /// <summary>Shows the guardian with that index. Returns false and hides the view if the player has none.</summary>
    public bool Initialize(long reportId, ReportGuardianType type, long playerId, int index)
    {
        (m_guardianType, m_playerId, m_guardianIndex) = (type, playerId, index);
        ReportId = reportId;
        SceneObject.SetActive(true);            // Only an active view has its view model.
        // Indices start at zero: with two guardians, 0 and 1 are valid, while 2 hides the view.
        bool isValid = index >= 0 && index < ViewModel.GetPlayerViewModel(playerId).GetGuardianCount(type);
        SceneObject.SetActive(isValid);
        if (isValid) NotifyDirty();
        return isValid;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_guardianIndex < 0) return;
        var guardian = ViewModel.GetPlayerViewModel(m_playerId).GetGuardian(m_guardianType, m_guardianIndex);
        // A record without a type stops here, so the widgets keep what they showed before.
        if (string.IsNullOrEmpty(guardian.type)) return;
        ShowGuardian(guardian);
        ShowPlayers(guardian);
        ShowGear(guardian);
        ShowModifiers(guardian);
    }

    /// <summary>A report about a guardian that has been freed may still name its captor.</summary>
    public static bool IsCaptured(UiMailType type, ReportGuardianType role, int captorId) => captorId > 0 && role != ReportGuardianType.Sacrificed
        && type is not (UiMailType.GuardiansEscapedReport or UiMailType.GuardiansRescuedReport or UiMailType.GuardiansReleasedReport);

    void ShowGuardian(ReportGuardian guardian)
    {
        // A sacrificed guardian never counts as captured, yet it gets the captured picture below.
        // The two flags stay apart because the state text must differ.
        bool isSacrificed = m_guardianType == ReportGuardianType.Sacrificed, isCaptured = IsCaptured(Type, m_guardianType, guardian.capturedBy.id);
        m_reportDecorator.Prepare(guardian.level, guardian.evolution);
        m_guardian.m_predefinedState = isSacrificed || isCaptured ? UiGuardianState.Captured : UiGuardianState.Summoned;
        m_guardian.Apply(guardian.type, guardian.owner.id);
        m_guardianName.Value = UiTextTools.GetGuardianName(guardian.type) ?? "";
        // Captured wins over the role. An escaped guardian with captor id 7 reads "Captured" in a
        // battle report but "Escaped" in a `GuardiansEscapedReport`, where `IsCaptured` is false.
        // The enum member's name serves as the text key, so renaming a member changes the lookup.
        string state = isCaptured ? "Captured"
            : m_guardianType is ReportGuardianType.Escaped or ReportGuardianType.Rescued or ReportGuardianType.Sacrificed ? $"{m_guardianType}"
            : "";
        Show(m_stateText, state == "" ? "" : ReportTexts.Get(state));
        // Only a gain gets its sign here. A change of zero produces empty text, which hides the
        // line.
        string sign = guardian.xpChange > 0 ? "+" : "";
        Show(m_experience, guardian.xpChange == 0 ? ""
            : $"{sign}{UiTextTools.FormatResourceValue((long)guardian.xpChange)} {UiTextTools.Localize("base.ui.xp")}");
    }

    void ShowPlayers(ReportGuardian guardian)
    {
        ShowPlayer(m_ownerName, "role_owner", guardian.owner);
        ShowPlayer(m_capturedByName, "role_captor", guardian.capturedBy);
    }

    static void ShowPlayer(Text text, string role, UiPlayerInfo player)
    {
        // The reader's own name is left out, as is a player without a name, so the line appears
        // only for somebody else.
        bool isOther = !string.IsNullOrEmpty(player.name) && player.id != Data.PlayerDataProvider.GetId();
        Show(text, isOther ? UiTextTools.Label(ReportTexts.Get(role), UiTextTools.FormatPlayerName(player, withAllianceTag: true)) : "");
    }

    /// <summary>Spies do not see a guardian's gear.</summary>
    void ShowGear(ReportGuardian guardian)
    {
        // In a battle report, an owner without a name means that the gear is not known, and the
        // section is hidden. Other report types do not need the name.
        bool isSpied = Type == UiMailType.SpyReport, isKnown = Type != UiMailType.BattleReport || !string.IsNullOrEmpty(guardian.owner.name);
        // A spy report shows the section even when no gear is recorded, because its slots then
        // carry question marks.
        m_gearParent.SetActive(isSpied || (isKnown && guardian.gear.Count > 0));
        if (!m_gearParent.ActiveSelf) return;
        // This first pass resets each slot, so that no piece of the previous guardian remains
        // where the second pass finds nothing. The authored slots must match `s_gearSlotByIndex`
        // in order and number, since both passes use the same index for both arrays.
        for (int i = 0; i < m_gearReportsSlots.Length; i++) m_gearReportsSlots[i].UpdateContent(guardian, s_gearSlotByIndex[i], showQuestionMark: isSpied);
        // The list of gear has no fixed order, so the slot comes from the definition: a helmet
        // goes to index 2. Pieces without a definition, or with a slot outside the table, are
        // skipped.
        foreach (var piece in guardian.gear)
            if (Data.GuardianGearDataProvider.GetGuardianGearDefinition(piece.DefinitionId) is { } plan
                && s_gearSlotByIndex.IndexOf(plan.Slot) is >= 0 and var index)
                m_gearReportsSlots[index].UpdateContent(guardian, piece, plan);
    }

    void ShowModifiers(ReportGuardian guardian)
    {
        // The list and its window must be authored together, as only the list is tested for null.
        if (m_skillList == null) return;
        var modifiers = ModifierListViewModel.GetModifiers(guardian, combineModifiersWithSkills: true);
        m_skillWindow!.SetActive(modifiers.Count > 0);
        if (modifiers.Count == 0) return;
        // Adding one before the division rounds up for two columns: 5 modifiers give (5 + 1) / 2 =
        // 3 rows. The cap limits only the height of the window; all modifiers are still put into
        // the list.
        int rows = Math.Min(UiGuardianBattleSkillList.VISIBLE_ROWS, (modifiers.Count + 1) / UiGuardianBattleSkillList.VISIBLE_COLUMNS);
        // Each row is counted with a gap, and the last gap is taken off again: 3 rows need 3 row
        // heights and 2 gaps.
        m_skillWindow.Sized(height: rows * (Theme.Row56 + Theme.Tight) - Theme.Tight);
        m_skillList.Initialize(modifiers.Count);
        for (int i = 0; i < modifiers.Count; i++)
        {
            var modifier = modifiers[i];
            m_skillList.SetData(i, modifier.m_isAbsolute, modifier.GetAbsolute(), modifier.GetRelative(), modifier.Target, modifier.m_isLocked);
        }
    }

    /// <summary>
    /// Hides the whole object for an empty value, so callers pass "" to drop a line.
    /// </summary>
    static void Show(Text text, string value)
    {
        text.Value = value;
        text.SceneObject.SetActive(value != "");
    }
}
