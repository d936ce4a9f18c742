/*
 * Puts the value of one bonus into a text, in one of three ways chosen by EntryType. Sums and
 * alliance limits are formatted here and written to m_text; end values are left to m_uiValue,
 * which writes to the same text. PreventUpdate keeps the two writers apart, so Initialize must set
 * it before anything is written.
 */
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Values;
using static Tarvenor.Ui.Screens.Modifiers.ModifierOverviewDefinition;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>The value of a row of the bonus overview: the sum of a bonus, what comes of it, or a limit of the alliance.</summary>
public sealed class UiModifierEntryValue : Component
{
    const string INACTIVE_BOOST_PLACEHOLDER = "-";

    /// <summary>
    /// Leaves out the bonuses of single marches, as ModifierShare.Of does, so that the total counts
    /// the same sources as the list below it.
    /// </summary>
    static readonly List<Shr.ModifierSource> s_ignoredModifierSources = [Shr.ModifierSource.ModifierSource_MARCH];

    [Authored] public Text m_text;
    /// <summary>Writes the end values of the city into the same text, and is idle for other rows.</summary>
    [Authored] public UiValue m_uiValue;
    [Authored] public UiBoostStyleBehaviour m_boostStyleBehaviour;

    static IUiLogicData Data => UiView.Data;

    public static UiModifierEntryValue Build(SceneObject line, TextKind kind)
    {
        var text = line.Text("", kind, Align.MiddleRight, "Value");
        text.Get<LayoutElement>()!.MinWidth = -1;
        var endValue = text.Add<UiValue>(v => v.m_dataType = UiValue.DataType.PlayerPower);
        // Blocked from the start, so that the player's power can't appear in the text before
        // Initialize has run.
        endValue.PreventUpdate = true;
        return text.Add<UiModifierEntryValue>(v =>
        {
            v.m_text = text;
            v.m_uiValue = endValue;
            v.m_boostStyleBehaviour = text.Add<UiBoostStyleBehaviour>(b => b.m_valueSkin = text.Skin());
        });
    }

    /// <summary>
    /// Can be called again with another definition. The details card does so, using one instance
    /// for rows of different types.
    /// </summary>
    public void Initialize(ModifierEntryDefinition definition)
    {
        m_boostStyleBehaviour.SetBoostTarget(definition.Target);
        // Set on each call, in both directions: an end value needs the UiValue running, and any
        // other type needs it idle, or it could overwrite the text written here.
        m_uiValue.PreventUpdate = definition.EntryType != ModifierEntryType.AbsoluteEndValueDefault;
        if (!m_uiValue.PreventUpdate) ShowEndValue(definition);
        else m_text.Value = definition.EntryType == ModifierEntryType.AbsoluteEndValueAlliance ? AllianceLimit(definition.Target) : BonusSum(definition);
    }

    /// <summary>
    /// Just the two bonus types get here, as Initialize sends both end value types elsewhere.
    /// </summary>
    static string BonusSum(ModifierEntryDefinition definition)
    {
        Data.ModifierDataProvider.GetModifierBonusSum(definition.Target, out float relative, out float absolute, s_ignoredModifierSources);
        // Keeps the part that the row is about. With a relative sum of 0.15 and an absolute sum of
        // 200, a RelativeModifier row formats 0.15 and an AbsoluteModifier row formats 200.
        if (definition.EntryType == ModifierEntryType.RelativeModifier) absolute = 0;
        else relative = 0;
        // Tested after the other part was dropped, so a RelativeModifier row with 0 and 200 shows
        // the placeholder.
        return relative == 0 && absolute == 0
            ? INACTIVE_BOOST_PLACEHOLDER
            : UiTextTools.FormatModifierTargetBonus(relative, absolute, definition.Target, false);
    }

    /// <summary>
    /// Without an alliance there is no limit to show, so the placeholder appears. Any target but
    /// MaxRallyParticipants gets the member limit of the player's alliance.
    /// </summary>
    static string AllianceLimit(UiModifierTarget target)
    {
        var alliances = Data.AllianceDataProvider;
        if (!alliances.IsPartOfAlliance()) return INACTIVE_BOOST_PLACEHOLDER;
        // The slot count leaves out the leader: 4 slots mean 5 participants.
        return UiTextTools.FormatNumberValue(target == UiModifierTarget.MaxRallyParticipants
            ? 1 + alliances.GetMaxRallyParticipantSlotCount()           // with the leader
            : alliances.GetAllianceMembersMaximum(Data.PlayerDataProvider.GetAllianceId()));
    }

    void ShowEndValue(ModifierEntryDefinition definition)
    {
        var building = definition.AbsoluteBuildingType;
        if (building != UiBuildingType.Invalid)
        {
            // The level is looked up by slot, so the slot comes first. Both are in place before
            // Set names the value to show.
            m_uiValue.OptionalBuildingSlotId = Data.BuildingDataProvider.GetSlotId(building);
            m_uiValue.OptionalBuildingLevel = Data.BuildingDataProvider.GetLevel(m_uiValue.OptionalBuildingSlotId);
        }
        m_uiValue.Set(definition.AbsoluteDataType, UiResourceType.Invalid, building);
    }
}
