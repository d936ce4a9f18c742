/*
 * Keeps modifiers in three tables: by id, by target and source, and by boost category. Add and
 * RemoveById keep the tables in step, so single changes must go through them; Initialize, Update
 * and Remove do so and then dispatch ChangedSignal. Expired modifiers can remain stored, so the
 * methods that read them check the time themselves.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Modifiers;

/// <summary>The bonuses and penalties in force, by what they change and where they come from.</summary>
public sealed partial class ModifierDataModel : TvModel
{
    readonly ProtobufDictionary<long, Shr.Modifier> m_modifiers;
    readonly Dictionary<Shr.ModifierTarget, Dictionary<Shr.ModifierSource, List<Shr.Modifier>>> m_modifiersByTarget = [];
    readonly Dictionary<UiBoostCategory, Shr.Modifier> m_modifiersByBoostCategory = [];

    public ModifierDataModel() => m_modifiers = new(this, 12);

    [Inject] public ModifierDataChangedSignal ChangedSignal { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }

    public void Initialize(List<Shr.Modifier> modifiers)
    {
        Clear();
        Records.Apply(this, modifiers, modifier =>
        {
            if (modifier.id == 0) throw new InvalidDataException("InvalidModifierEntry: a modifier without id");
            // If an id comes twice, the earlier modifier is taken out and the later one stays.
            if (RemoveById(modifier.id)) Records.ReportDouble(this, modifier.id);
            Add(modifier);
        });
        ChangedSignal.Dispatch();
    }

    public void Update(Shr.Modifier modifier)
    {
        // The old version must go first: its target, source or category may differ, and Add would
        // leave it in its old list, where it would still be counted.
        RemoveById(modifier.id);
        Add(modifier);
        ChangedSignal.Dispatch();
    }

    /// <summary>Removes the modifier with the message's id. The other fields are ignored.</summary>
    public void Remove(Shr.Modifier modifier)
    {
        bool wasKnown = RemoveById(modifier.id);
        // The id is read before this, as the message must not be used once it is recycled.
        RecycleResponseObject(modifier);
        if (wasKnown) ChangedSignal.Dispatch();
    }

    void Clear()
    {
        m_modifiers.Clear();
        m_modifiersByBoostCategory.Clear();
        // Empties the inner dictionaries but keeps them for their targets, so one handed out by
        // GetModifierByTarget stays in use.
        foreach (var sources in m_modifiersByTarget.Values) sources.Clear();
    }

    void Add(Shr.Modifier modifier)
    {
        m_modifiers[modifier.id] = modifier;
        if (!m_modifiersByTarget.TryGetValue(modifier.appliesTo, out var sources)) m_modifiersByTarget[modifier.appliesTo] = sources = new(1);
        if (!sources.TryGetValue(modifier.source, out var list)) sources[modifier.source] = list = new(1);
        list.Add(modifier);
        // The boost added last takes its category's place; an earlier one stays in the other two
        // tables.
        if (modifier.boostCategory != Shr.BoostCategory.BoostCategory_INVALID)
            m_modifiersByBoostCategory[UiEnumHelper.Convert(modifier.boostCategory)] = modifier;
    }

    bool RemoveById(long id)
    {
        if (!m_modifiers.TryGetValue(id, out var modifier)) return false;
        // Finds the list by the modifier's own fields, so appliesTo and source must not change
        // while it is stored. An emptied list stays.
        m_modifiersByTarget[modifier.appliesTo][modifier.source].Remove(modifier);
        var category = UiEnumHelper.Convert(modifier.boostCategory);
        // A newer boost may have replaced this one.
        if (m_modifiersByBoostCategory.GetValueOrDefault(category) == modifier) m_modifiersByBoostCategory.Remove(category);
        return m_modifiers.Remove(id);
    }
}
