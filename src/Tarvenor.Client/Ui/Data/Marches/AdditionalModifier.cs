namespace Tarvenor.Ui.Data.Marches;

/// <summary>A modifier that would be in force if a march set out as it is set up.</summary>
sealed class AdditionalModifier
{
    public UiModifierTarget m_additionalModifier;
    public float m_additionalAdd;
    /// <summary>0.1 for 10 % more.</summary>
    public float m_additionalMult;

    public void Set(UiModifierTarget target, float add, float mult) => (m_additionalModifier, m_additionalAdd, m_additionalMult) = (target, add, mult);
}
