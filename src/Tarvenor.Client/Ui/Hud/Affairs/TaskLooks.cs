using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>The frames that tell the rows of the task list apart.</summary>
static class TaskLooks
{
    public static readonly Look Plain = new(Looks.Edge(12, 2, Theme.Line));
    /// <summary>For entries of a temporary queue, and for the offer of one.</summary>
    public static readonly Look Premium = Tinted(Theme.Gold400);
    public static readonly Look Mission = Tinted(Theme.Turquoise400);
    /// <summary>The style of the time while a march or rally is waiting.</summary>
    public static readonly UiTextStyle HighlightedTime = new() { Color = Theme.KnobTop };

    static Look Tinted(Color color) => new(Looks.Fill(12, Paint.Across((0, color.Faded(0.36f)), (1, color.Faded(0.08f)))), Looks.Edge(12, 3, color));
}
