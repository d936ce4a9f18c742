using Tarvenor.Net;

namespace Tarvenor.Model.MarchPresets;

/// The server sent a preset: `SAVE` for one to keep, `DELETE` for one that is gone.
public sealed class MarchPresetResponseReceivedSignal : Signal<Shr.MarchPreset, ServerActionType>;
