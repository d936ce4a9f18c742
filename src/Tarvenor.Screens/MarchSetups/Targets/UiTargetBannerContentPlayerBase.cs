/*
 * Describes a player by the avatar, name and level in the march target data. The stored colour
 * serves both the banner and the avatar.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A player: the owner of a city, or whoever holds a farming ground.</summary>
public sealed class UiTargetBannerContentPlayerBase : UiTargetBannerContentBase
{
    [Authored] public FacePart m_image;

    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        var target = viewModel.GetMarchTargetData();
        m_image.Show($"avatar_{target.m_avatarId}", m_backgroundOverlayColor);
        // Alliance tag and name can both be null, and empty text then takes their place.
        m_name.Value = UiTextTools.FormatPlayerName(target.m_allianceTag ?? "", target.m_entityName ?? "");
        ShowLevel(target.m_level);
    }
}
