using Tarvenor.Model.Chats;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Links;
using Tarvenor.Ui.Hud.AutoChats;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>A chat message with its formatted texts and the measured size of its bubble, so that the list knows its height before it is displayed.</summary>
sealed record ChatRow(ITvChatMessage Message, string Source, LinkText Body, string Name, string Time, Vector2 Bubble)
{
    public const float GAP = Theme.Gap, HEAD = 24, HEAD_GAP = 4, TOP = Theme.Tight, BOTTOM = 12, FACE = Theme.Row56;
    const float MOST = Theme.SideWidth - 2 * Theme.Pad - FACE - Theme.Gap;

    static readonly TextLayout s_layout = new();

    public float Height => Math.Max(FACE, Bubble.Y);

    /// <param name="name">This and the next two texts are widgets of a row, which are only used for measuring.</param>
    public static ChatRow Of(ITvChatMessage message, string time, Text name, Text when, Text body)
    {
        bool isAuto = AutoChatHelper.IsAutoMessage(message.Type);
        string text = isAuto ? AutoChatHelper.FormatAutoChatMessage(message.Text, allowLinks: true) : message.Text.ReplaceLineEndings(" ");
        var links = LinkText.Parse(text, actionLinks: isAuto);
        string author = ForeignText.Clean(message.PlayerInfo.PlayerName);
        float most = MOST - 2 * Theme.Gap;
        var (width, height) = Measure(links.Text, body, most);
        float head = Measure(author, name, float.PositiveInfinity).Width + Theme.Pad + Measure(time, when, float.PositiveInfinity).Width;
        return new(message, message.Text, links, author, time,
            new(Math.Min(MathF.Ceiling(Math.Max(width, head)) + 1, most) + 2 * Theme.Gap, TOP + HEAD + HEAD_GAP + height + BOTTOM));
    }

    static (float Width, float Height) Measure(string text, Text look, float most)
    {
        var settings = look.Settings(new(most, float.PositiveInfinity));
        Texts.Measure(text, settings, s_layout);
        return (s_layout.PreferredWidth / settings.PixelsPerUnit, s_layout.PreferredHeight / settings.PixelsPerUnit);
    }
}
