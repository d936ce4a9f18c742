using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// A beast.
public sealed class UiTargetBannerContentMonster : UiTargetBannerContentWmEntityBase
{
    public override void Initialize(UiMarchSetupViewModel viewModel)
    {
        base.Initialize(viewModel);
        string type = Data.MonsterDataProvider.GetMonsterType();
        m_entityImage.SetMonsterType(type);
        m_name.Value = UiTextTools.GetMonsterName(type);
        ShowLevel(Data.MonsterDataProvider.GetLevel());
    }
}
