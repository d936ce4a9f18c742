/*
 * Maps a button kind to the colours of its face and caption.
 */
namespace Tarvenor.Ui.Framework;

/// <summary>Faces and captions of buttons.</summary>
public static partial class Theme
{
    static readonly Color s_darkCaption = Color.Hex("#2A1B00");
    /// <summary>
    /// Indexed by the number of the `ButtonKind`, so the order must match the enum. The eight
    /// entries cover 0 to 7; a kind beyond that makes `Face` throw.
    /// </summary>
    static readonly Color[] s_buttonFaces =
    [
        Color.Hex("#F2B632"), Color.Hex("#C63A3F"), Color.Hex("#31832A"), Color.Hex("#2479C0"),
        Color.Hex("#2D4BA8"), Color.Hex("#7A45B8"), Color.Hex("#0C7D77"), Color.Hex("#5B49B5"),
    ];

    /// <summary>The colours of a disabled button of any kind.</summary>
    public static readonly Color DisabledFace = Color.Hex("#3A4468"), DisabledCaption = Color.Hex("#B4BEDD");

    public static Color Face(ButtonKind kind) => s_buttonFaces[(int)kind];
    public static Color Caption(ButtonKind kind) => kind == ButtonKind.Yellow ? s_darkCaption : Color.White;
}
