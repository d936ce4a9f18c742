using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>The rewards of the forge's new level.</summary>
public sealed record ForgeLevelUpgradeOverlayContext(IReadOnlyList<Resp.Reward> Rewards) : IDialogContext;
