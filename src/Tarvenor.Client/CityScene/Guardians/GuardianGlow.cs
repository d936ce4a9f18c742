namespace Tarvenor.CityScene.Guardians;

/// <summary>On the model of a guardian: the colour of the part that shines, which tells its type. The stage around it takes it on.</summary>
public sealed class GuardianGlow : Component
{
    [Authored] public Color m_color;
}
