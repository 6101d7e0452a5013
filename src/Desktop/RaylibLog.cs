using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// <summary>Passes raylib's errors to the game's log, and discards its other messages.</summary>
static unsafe class RaylibLog
{
    /// <summary>
    /// True if raylib found no sound device and plays into a dummy device. raylib reports this only in a log message.
    /// </summary>
    public static bool HasNullAudioDevice { get; private set; }

    public static void StartForwarding() => Raylib.SetTraceLogCallback(&OnMessage);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnMessage(int level, sbyte* format, sbyte* arguments)
    {
        string message = Logging.GetLogMessage((nint)format, (nint)arguments);
        bool reportsNullAudioDevice = message.Contains("Backend") && message.EndsWith("Null");
        if (reportsNullAudioDevice) HasNullAudioDevice = true;
        if (level >= (int)TraceLogLevel.Error) Log.Error(message);
    }
}
