/*
 * Single bits that combine into a mask, so a new flag needs the next free power of two, 131072.
 */
namespace ZendaFramework;

public static partial class Log
{
    [Flags]
    public enum LogFlag
    {
        /// <summary>
        /// Sets all 31 bits below the sign.
        /// </summary>
        ALL = int.MaxValue,
        /// <summary>
        /// Shares no bit with a mask, so a message with it is dropped.
        /// </summary>
        None = 0,
        Normal = 1,
        Warning = 2,
        Error = 4,
        Exception = 8,
        Editor = 16,
        Android = 32,
        SDK = 64,
        SDK_ERROR = 128,
        Net = 256,
        Net_ERROR = 512,
        AD = 1024,
        AD_ERROR = 2048,
        Framework = 4096,
        Framework_ERROR = 8192,
        Game = 16384,
        Game_ERROR = 32768,
        TextEvent = 65536,
    }
}
