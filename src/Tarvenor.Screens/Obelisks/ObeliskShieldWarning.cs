using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>A line in the question before a shield is replaced by a shorter one: the time left now, and afterwards.</summary>
public sealed class ObeliskShieldWarning : UiServerDrivenView
{
    [Authored] public StatPart m_times;
    /// <summary>The remaining time after the replacement, in seconds.</summary>
    [field: Authored] public long TimeAfter { get; set; }

    /// <summary>An inactive template for a message box.</summary>
    public static SceneObject Build(long timeAfter)
    {
        var block = new SceneObject("Shield warning", null, rect: true);
        block.SetActive(false);
        block.Add<VerticalLayout>();
        var times = block.Stat(UiTextTools.Localize("base.label.time_left"), "", "symbol/m_time");
        block.Add<ObeliskShieldWarning>(warning =>
        {
            warning.m_times = times;
            warning.TimeAfter = timeAfter;
        });
        return block;
    }

    public static string Format(long seconds) =>
        UiTextTools.FormatRemainingTime(seconds, twoParts: true, skipEmptySeconds: true, skipEmptyMinutes: true);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int left = Data.ObeliskDataProvider.GetShieldDurationInSec();
        if (left > 0) m_times.ShowNew(Format(left), Format(TimeAfter), good: left <= TimeAfter);
        else m_times.Show(Format(TimeAfter));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }
}
