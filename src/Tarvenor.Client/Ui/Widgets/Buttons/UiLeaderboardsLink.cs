using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Opens a leaderboard at a player's or an alliance's row.</summary>
public sealed class UiLeaderboardsLink : UiView
{
    [Inject] public UiOpenLeaderboardsSignal OpenLeaderboardsSignal { get; set; }

    [Authored] public UiButton? m_optionalButton;
    [Authored] public UiLeaderboardContext m_context = UiLeaderboardContext.Players;
    [Authored] public UiLeaderboardType m_type = UiLeaderboardType.ByPower;
    [Authored] public long m_focusEntityId = -1;

    public void SetTarget(UiLeaderboardContext context, UiLeaderboardType type, long entityId)
    {
        m_context = context;
        m_type = type;
        m_focusEntityId = entityId;
    }

    /// <summary>A player who came from the leaderboards goes back to them, so that the history does not grow.</summary>
    public void DoOpenLeaderboards()
    {
        if (TopBar is { IsBackButton: true } && DialogManager?.GetLastDialogType() == DialogType.Leaderboards) DialogManager.GoBack();
        else OpenLeaderboardsSignal.Dispatch(m_type, m_context, m_focusEntityId);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_optionalButton?.SetClickCallback(OnClick);
    }

    bool OnClick(UiButton button)
    {
        DoOpenLeaderboards();
        return true;
    }
}
