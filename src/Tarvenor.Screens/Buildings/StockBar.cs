/*
 * Shows a resource's stock against the city's maximum as picture, bar and caption, on widgets that
 * ProductionInfoScene.Stock assigns before Show is used.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>A bar that shows the city's stock of a resource and its capacity.</summary>
public sealed class StockBar : Component
{
    [Authored] public Image m_icon;
    [Authored] public BarPart m_bar;

    public void Show(UiResourceType resource, string label)
    {
        var city = UiView.Data.CityResourcesDataProvider;
        double stock = city.GetValue(resource), most = city.GetMaximum(resource);
        m_icon.Sprite = Art.Icon(Art.Of(resource));
        m_bar.Value = Rules.Share.Of(stock, most);
        // Reaching the maximum is enough: 1000 of 1000 shows the warning colour, 999 does not.
        // With 0 of 0 it counts as full too.
        m_bar.Color = stock >= most ? Theme.Warning : Theme.Turquoise400;
        m_bar.Caption!.Value = UiTextTools.Label(label, $"{UiTextTools.FormatResourceValue((long)stock)} / {UiTextTools.FormatResourceValue((long)most)}");
    }
}
