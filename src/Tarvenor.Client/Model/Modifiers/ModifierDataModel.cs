using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Modifiers;

/// The bonuses and penalties in force.
public sealed class ModifierDataModel : TvModel
{
    readonly ProtobufDictionary<long, Shr.Modifier> m_modifiers;

    public ModifierDataModel() => m_modifiers = new(this);

    [Inject] public ModifierDataChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Shr.Modifier> modifiers)
    {
        m_modifiers.Clear();
        Records.Apply(this, modifiers, modifier => m_modifiers[modifier.id] = modifier);
        ChangedSignal.Dispatch();
    }
}
