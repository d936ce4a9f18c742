using Tarvenor.Rules;
using static Tarvenor.Proto.Shared.ModifierType;

namespace Tarvenor.Ui.Data.Modifiers;

/// <summary>What modifiers add up to, by the layers that screens know. The formula is the one that the server charges by.</summary>
public struct ModifierDataAccumulationLayers()
{
    /// <summary>Changes nothing.</summary>
    public static readonly ModifierDataAccumulationLayers EMPTY = new();

    ModifierSum m_sum = new();

    /// <summary>For formulas that the server has too.</summary>
    public readonly ModifierSum Sum => m_sum;

    /// <param name="mult">0.1 for 10 % more.</param>
    public void Accumulate(UiModifierLayer layer, float add, float mult) => m_sum.Add(TypeOf(layer), mult, add);

    public readonly double Modify(double value) => m_sum.Of(value);

    static Shr.ModifierType TypeOf(UiModifierLayer layer) => layer switch
    {
        UiModifierLayer.First => ModifierType_TROOP_IMPROVEMENT,
        UiModifierLayer.Second => ModifierType_BUFF,
        UiModifierLayer.Third => ModifierType_SELF_DEBUFF,
        _ => 0,
    };
}
