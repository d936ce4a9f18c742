using Tarvenor.Core;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>Two input fields for a tile.</summary>
public sealed class CoordinateFields : Component
{
    [Authored] public InputField m_x, m_y;

    /// <summary>True once the player has typed or confirmed Y. Until then it belongs to a bookmark, and Enter leads from X to Y.</summary>
    bool m_isYChosen;

    /// <summary>Raised when the text of either field has changed.</summary>
    public event Action? Changed;

    /// <summary>Raised by the enter key in Y, and in X once Y is chosen.</summary>
    public event Action? Submitted;

    public bool HoldsNumbers => UiTextTools.IsNumber(m_x.Text) && UiTextTools.IsNumber(m_y.Text);

    /// <summary>Null unless both fields hold numbers that lie on the map.</summary>
    public IntVector2? Tile =>
        HoldsNumbers && new IntVector2(UiTextTools.ParseInt(m_x.Text), UiTextTools.ParseInt(m_y.Text)) is var tile && WorldTiles.Contains(tile.x, tile.y)
            ? tile
            : null;

    public static CoordinateFields Build(SceneObject line)
    {
        var (x, y) = (Field(line, "X"), Field(line, "Y"));
        return line.Add<CoordinateFields>(fields =>
        {
            fields.m_x = x;
            fields.m_y = y;
        });
    }

    /// <summary>Null empties both fields.</summary>
    public void Show(IntVector2? tile)
    {
        m_x.SetSilently($"{tile?.x}");
        m_y.SetSilently($"{tile?.y}");
        m_isYChosen = false;
        if (m_x.Focused) m_x.Offer();
    }

    /// <summary>Lets the player type the coordinate that does not lie on the map. The other one is confirmed, so that Enter need not lead there.</summary>
    public void OfferWrong()
    {
        m_isYChosen = true;
        (UiTextTools.IsNumber(m_x.Text) && WorldTiles.Contains(UiTextTools.ParseInt(m_x.Text), 0) ? m_y : m_x).Offer();
    }

    protected override void OnWake()
    {
        m_x.Next = m_y;
        m_x.Changed += _ => Changed?.Invoke();
        m_y.Changed += _ =>
        {
            m_isYChosen = true;
            Changed?.Invoke();
        };
        m_x.Submitted += _ =>
        {
            if (m_isYChosen && m_y.Text != "") Submitted?.Invoke();
            else FocusInputOnY();
        };
        m_y.Submitted += _ => Submitted?.Invoke();
    }

    void FocusInputOnY()
    {
        if (m_x.Text == "") return;
        m_y.Activate();
        m_y.SelectAll();
    }

    static InputField Field(SceneObject line, string axis)
    {
        line.Text(axis, Theme.Value.In(Theme.Sand300), name: "Axis").Get<LayoutElement>()!.MinWidth = -1;
        var field = line.Input();
        field.SceneObject.Share().Name = axis;
        field.ContentType = ContentType.IntegerNumber;
        field.CharacterLimit = $"{WorldLayout.Side}".Length;
        return field;
    }
}
