/*
 * Shows the time boosts dialog alone, with the sample player's state unchanged.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Boosts;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.TimeBoosts")]
sealed class TimeBoostsSample : WindowSample<TimeBoostsScene>;
