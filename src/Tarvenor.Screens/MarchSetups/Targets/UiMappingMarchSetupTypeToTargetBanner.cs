using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>How each kind of march shows its target.</summary>
public sealed class UiMappingMarchSetupTypeToTargetBanner : UiMappingToScenelet<UiMarchSetupViewModel.UiMarchSetupType, UiTargetBannerContentBase>;
