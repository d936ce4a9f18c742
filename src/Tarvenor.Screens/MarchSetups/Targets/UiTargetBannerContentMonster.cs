/*
 * Describes a beast by its type and level. Without a target monster only the banner's colour and
 * label are set, by the base call.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A beast.</summary>
public sealed class UiTargetBannerContentMonster : UiTargetBannerContentWmEntityBase
{
    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        if (viewModel.TargetMonster is not { } monster) return;
        m_entityImage.SetMonsterType(monster.Type);
        m_name.Value = UiTextTools.GetMonsterName(monster.Type);
        ShowLevel(monster.Level);
    }
}
