using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups.Launches;

/// <summary>What sends each kind of march.</summary>
public sealed class UiMappingMarchTypeToLaunchBehaviour : UiMapping<UiMarchSetupViewModel.UiMarchSetupType, MarchSetupLaunchBehaviourBase>;
