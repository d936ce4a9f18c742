/*
 * Describes a farming target: the resource type of the ground decides picture and name.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A farming ground or a shrine.</summary>
public sealed class UiTargetBannerContentFarming : UiTargetBannerContentWmEntityBase
{
    [Authored] public Color m_backgroundOverlayColorShrine = Theme.Sky;

    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        // Has to follow the base call, which sets the usual colour and would overwrite this one.
        if (viewModel.IsWorshipPlunderMarch) m_targetBanner.SetOverlayColor(m_backgroundOverlayColorShrine);
        // Without a ground, colour and label are already set, but picture, name and level stay
        // untouched.
        if (viewModel.TargetGround is not { } ground) return;
        var resource = Data.FarmingGroundDataProvider.GetFarmingGroundResourceType(ground);
        m_entityImage.SetFarmingGroundType(resource);
        m_name.Value = UiTextTools.GetFarmingGroundTypeName(resource, viewModel.RequiredGuardianType);
        ShowLevel(ground.Level);
    }
}
