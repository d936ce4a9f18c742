using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.LevelUps;

/// The rewards of the forge's new level.
public sealed record ForgeLevelUpgradeOverlayContext(IReadOnlyList<Resp.Reward> Rewards) : IDialogContext;
