using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Flights;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Builds the buttons that several screens share.</summary>
public static class ButtonParts
{
    static readonly Vector2 s_sparks = new(120, 20);

    /// <summary>The look must have a price and a `UiButton`.</summary>
    public static UiInstantButton AsInstantButton(this ButtonPart look) => look.Add<UiInstantButton>(instant =>
    {
        instant.m_button = look.Get<UiButton>()!;
        instant.m_look = look;
    });

    /// <summary>The look must have a price, which shows the duration, and a `UiButton`.</summary>
    public static UiBuyButton AsBuyButton(this ButtonPart look) => look.Add<UiBuyButton>(buy =>
    {
        buy.m_button = look.Get<UiButton>()!;
        buy.m_look = look;
    });

    /// <summary>Its colour and caption follow the task that it is given.</summary>
    public static UiSpeedUpButton SpeedUpButton(this SceneObject parent)
    {
        var look = parent.Button(ButtonKind.Yellow, " ", Sign.Speedup, height: Theme.FootButton);
        var o = look.SceneObject;
        o.Name = "Speed up";
        var (boost, burst) = (Glitter.On(o, perSecond: 12, s_sparks), Glitter.BurstOn(o, s_sparks));
        var button = o.Add<UiBoostedButton>(b => b.m_particleSystem = boost);
        return o.Add<UiSpeedUpButton>(b =>
        {
            b.m_button = button;
            b.m_boostedButton = button;
            b.m_look = look;
            b.m_clickEffectsFreeFinish = [burst];
        });
    }
}
