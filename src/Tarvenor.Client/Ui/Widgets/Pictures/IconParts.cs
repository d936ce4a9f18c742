/*
 * Creates a picture with a placeholder sprite and puts the UiIcon on the object above it, so that
 * hiding the icon's object hides the picture too.
 */
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Builds icons whose contents are set by code.</summary>
public static class IconParts
{
    public static UiIcon GameIcon(this SceneObject parent, float size, UiIcon.DataType type = UiIcon.DataType.Invalid)
    {
        var picture = parent.Icon("item/icon_missing", size);
        return picture.Transform.Parent!.SceneObject.Add<UiIcon>(i =>
        {
            i.m_image = picture;
            i.m_dataType = type;
        });
    }
}
