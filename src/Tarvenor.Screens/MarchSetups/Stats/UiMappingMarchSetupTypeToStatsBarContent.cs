using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// The numbers that each kind of march shows.
public sealed class UiMappingMarchSetupTypeToStatsBarContent : UiMappingToScenelet<UiMarchSetupViewModel.UiMarchSetupType, UiMarchSetupStatsBarContent>;
