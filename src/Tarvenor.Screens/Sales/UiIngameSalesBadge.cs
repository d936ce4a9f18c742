/*
 * Turns a badge id into a label: the setter gets look and text key from UiIngameSalesBadgeConfig,
 * and hides the plate when the id has no badge.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Sales;

/// <summary>A short label on an item's picture, such as "New".</summary>
public sealed class UiIngameSalesBadge : Component
{
    [Authored] public Text m_text;
    [Authored] public Plate m_plate;

    public int BadgeId
    {
        set
        {
            bool isShown = UiIngameSalesBadgeConfig.GetData(value, out var style, out string key);
            m_plate.SceneObject.SetActive(isShown);
            if (!isShown) return;
            m_text.Value = UiTextTools.Localize(key);
            m_plate.Look = style;
        }
    }
}
