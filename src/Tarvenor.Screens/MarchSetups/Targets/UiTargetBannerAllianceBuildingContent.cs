/*
 * Describes an alliance building as the target of a march. Initialize first settles whether the
 * building belongs to the player's alliance, derives the work from that and the march type, and
 * then looks up the text key and icon of the work. The preview, name and level follow from the
 * target data.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.WorldMap.Previews;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A building of an alliance, and the work that the troops do there.</summary>
public sealed class UiTargetBannerAllianceBuildingContent : UiTargetBannerContentBase
{
    /// <summary>The text key and the icon of each work.</summary>
    static readonly Dictionary<AllianceBuildingAction, (string Key, string Icon)> s_actions = new()
    {
        [AllianceBuildingAction.Farm] = ("base.setuparmy.target_farm", "march/Farm"),
        [AllianceBuildingAction.Construct] = ("base.setuparmy.target_construct", "alliancebuilding/march_construct"),
        [AllianceBuildingAction.Garrison] = ("base.setuparmy.target_garrison", "alliancebuilding/march_garrison"),
        [AllianceBuildingAction.Attack] = ("base.setuparmy.target_attack", "march/Attack"),
        [AllianceBuildingAction.Recapture] = ("base.setuparmy.target_recapture", "march/Attack"),
        [AllianceBuildingAction.Repair] = ("base.setuparmy.target_repair", "alliancebuilding/march_repair"),
        [AllianceBuildingAction.Destruct] = ("base.setuparmy.target_destruct", "alliancebuilding/march_destruct"),
    };

    [Authored] public UiAllianceBuildingPreview m_allianceBuildingPreview;
    [Authored] public Image m_statusIcon;

    /// <summary>
    /// The base method is not called, because colour and label depend on the target here and not on
    /// the values stored in the fields.
    /// </summary>
    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        var target = viewModel.GetMarchTargetData();
        // The check for a positive id keeps a building with alliance id 0 hostile, even if the
        // player's own id were 0 too.
        var relation = target.m_allianceId > 0 && target.m_allianceId == Data.PlayerDataProvider.GetAllianceId() ? Relation.Ally : Relation.Hostile;
        // The lookup throws for a work without an entry, so each result of GetAction needs one in
        // s_actions.
        var (key, icon) = s_actions[GetAction(viewModel.MarchSetupType, isOwn: relation == Relation.Ally)];
        m_targetBanner.SetOverlayColor(Theme.Of(relation));
        m_targetBanner.SetTargetActionLabel(UiTextTools.Localize(key));
        m_statusIcon.Show(icon);
        m_allianceBuildingPreview.SetBuildingType(target.m_allianceBuildingType);
        // The type is set before this, so the preview knows its building even when the provider
        // has no data for the id.
        if (Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(target.m_allianceBuildingId) is { } building)
            m_allianceBuildingPreview.SetData(building);
        m_name.Value = UiTextTools.FormatPlayerName(target.m_allianceTag ?? "", UiTextTools.GetAllianceBuildingName(target.m_allianceBuildingType));
        ShowLevel(target.m_level);
    }

    /// <summary>
    /// The owner matters only for types without a case of their own: RallyAllianceBuilding gives
    /// Recapture for an own building and Attack for a foreign one, while AllianceBuildingDestruct
    /// gives Destruct for both.
    /// </summary>
    static AllianceBuildingAction GetAction(UiMarchSetupType type, bool isOwn) => type switch
    {
        UiMarchSetupType.AllianceBuildingFarming => AllianceBuildingAction.Farm,
        UiMarchSetupType.AllianceBuildingConstruction => AllianceBuildingAction.Construct,
        UiMarchSetupType.AllianceBuildingGarrison => AllianceBuildingAction.Garrison,
        UiMarchSetupType.AllianceBuildingDestruct => AllianceBuildingAction.Destruct,
        UiMarchSetupType.AllianceBuildingRepair => AllianceBuildingAction.Repair,
        _ => isOwn ? AllianceBuildingAction.Recapture : AllianceBuildingAction.Attack,
    };
}
