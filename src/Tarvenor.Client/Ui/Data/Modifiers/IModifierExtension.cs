namespace Tarvenor.Ui.Data.Modifiers;

/// Lets a screen ask "what if": leaves sources out, and adds modifiers that are not in force yet.
public interface IModifierExtension
{
    bool ShouldIgnore(long marchId, UiModifierSource source);
    /// After everything in force was added up.
    void Modify(ILayerConverter layers, ref ModifierDataAccumulationLayers sum);
}
