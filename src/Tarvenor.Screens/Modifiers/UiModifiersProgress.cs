using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>The time that is left of a boost, on a bar that is full at one day.</summary>
public sealed class UiModifiersProgress : UiServerDrivenView
{
    const float DAYS_PER_SECOND = 1f / 86_400;

    [Authored] public BarPart m_progressBar;

    /// <summary>On the server's clock.</summary>
    public long ExpiresAt
    {
        get;
        set
        {
            field = value;
            NotifyDirty();
        }
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        long rest = ExpiresAt - Data.ServerTimeModel.CurrentTime;
        m_progressBar.Value = rest * DAYS_PER_SECOND;
        m_progressBar.Caption!.Value = UiTextTools.FormatRemainingTime(rest, twoParts: true);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }
}
