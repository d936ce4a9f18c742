/*
 * Collects extra bonuses and adds them to a modifier sum when Modify is called, while ShouldIgnore
 * drops the city guardian's modifiers for any march. Bonuses stay until ClearAdditionalModifiers,
 * so a caller must clear before it adds a new set.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Leaves out what the city's guardian does, and adds what the guardian who leads the march would do.</summary>
public sealed class MarchSetupModifierExtension : IModifierExtension
{
    readonly ObjectPool<AdditionalModifier> m_modifierPool = new(ObjectPoolType.AutoExpand);
    readonly List<AdditionalModifier> m_additionalModifiers = [];

    public void AddAdditionalModifier(UiModifierTarget target, float add, float mult)
    {
        var modifier = m_modifierPool.GetObject()!;
        modifier.Set(target, add, mult);
        m_additionalModifiers.Add(modifier);
    }

    public void ClearAdditionalModifiers()
    {
        // Returned for reuse by later adds. The list must then be emptied, or Modify would read
        // objects that the pool may hand out again.
        foreach (var modifier in m_additionalModifiers) m_modifierPool.AddObject(modifier);
        m_additionalModifiers.Clear();
    }

    public bool ShouldIgnore(long marchId, UiModifierSource source) => source == UiModifierSource.CityGuardian;

    public void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum)
    {
        foreach (var modifier in m_additionalModifiers)
            sum.Accumulate(layers.FromTarget(modifier.m_additionalModifier), modifier.m_additionalAdd, modifier.m_additionalMult);
    }
}
