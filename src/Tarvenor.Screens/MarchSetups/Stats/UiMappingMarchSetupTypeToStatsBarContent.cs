using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>The numbers that each kind of march shows.</summary>
public sealed class UiMappingMarchSetupTypeToStatsBarContent : UiMappingToScenelet<UiMarchSetupViewModel.UiMarchSetupType, UiMarchSetupStatsBarContent>;
