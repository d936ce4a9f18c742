/*
 * Describes an apostate by the icon, name and level in the march target data.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>An apostate in a dungeon.</summary>
public sealed class UiTargetBannerContentPvE : UiTargetBannerContentBase
{
    [Authored] public UiIcon m_apostateImage;

    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        var target = viewModel.GetMarchTargetData();
        m_apostateImage.SetApostate(target.m_apostateIconId ?? "");
        // The entity name is what the apostate's name is looked up by, so without one the lookup
        // is skipped.
        m_name.Value = string.IsNullOrEmpty(target.m_entityName) ? "" : UiTextTools.GetApostateName(target.m_entityName);
        ShowLevel(target.m_level);
    }
}
