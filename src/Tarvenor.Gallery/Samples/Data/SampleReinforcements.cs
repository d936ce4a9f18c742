using Tarvenor.Model.Reinforcements;

namespace Tarvenor.Gallery.Samples.Data;

/// The sample player's allies. What their cities take is asked when it is needed.
sealed class SampleReinforcements : ISampleData
{
    public void BindDoubles(Binder binder) => binder.Substitute<IReinforcementsService, SampleReinforcementsService>();
    public void Fill(Binder binder, long now) { }
}
